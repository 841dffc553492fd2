/** Seconds: a step of the one light, a step of several, half a blink, and from the first blink to the end. */
const SECONDS = { step: 0.03, lateStep: 0.075, blink: 0.1, linger: 2 };
export const WHEEL_PLACES = 16;
/** Several winners each get a light of their own for the last three rounds. */
const LATE_STEPS = 3 * WHEEL_PLACES;

/** The course of the lights on the wheel of skills: they run round, and come to rest on the winners' places. */
export class wheelspin {
  /** The step with which the one light ends. */
  readonly lastStep: number;
  private readonly splitsAt: number;
  private readonly restsAt: number;

  /** length: the least number of steps that the spin takes. */
  constructor(
    private readonly winners: readonly number[],
    length: number,
  ) {
    const lateSteps = winners.length > 1 ? LATE_STEPS : 0;
    const [first = 0] = winners;
    this.lastStep = first + WHEEL_PLACES * Math.ceil((length - lateSteps - first) / WHEEL_PLACES);
    this.splitsAt = this.lastStep * SECONDS.step;
    this.restsAt = this.splitsAt + lateSteps * SECONDS.lateStep;
  }

  get seconds(): number {
    return this.restsAt + SECONDS.linger;
  }

  /** The places that are lit `time` seconds after the start. */
  litAt(time: number): readonly number[] {
    if (time < this.splitsAt) return [Math.floor(time / SECONDS.step) % WHEEL_PLACES];
    if (time < this.restsAt) return this.winners.map(place => (place + Math.floor((time - this.splitsAt) / SECONDS.lateStep)) % WHEEL_PLACES);
    return Math.floor((time - this.restsAt) / SECONDS.blink) % 2 ? [] : this.winners;
  }
}

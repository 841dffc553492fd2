import { platform } from '../../../engine';
import { FULL, GATHER_RANDOM_TYPE } from '../gatherdefine';

const PERIOD = 233280;

/** A run's seeded random numbers. From one seed all players of a team roll the same numbers. */
export class randomstreams {
  private readonly _randomSeeds: number[];

  /** Without a seed each stream starts from the time of its first draw. */
  constructor(seed = 0) {
    this._randomSeeds = Object.values(GATHER_RANDOM_TYPE).map(() => seed);
  }

  /** The next whole number of a stream, from low up to high. */
  next(stream: number, low: number, high: number): number {
    const state = (9301 * (this._randomSeeds[stream] || platform.now()) + 49297) % PERIOD;
    this._randomSeeds[stream] = state;
    return Math.ceil(low + (state / PERIOD) * (high - low));
  }

  /** Rolls a chance in ten-thousandths. It draws even when the outcome is certain, so that the streams of a team stay in step. */
  hits(chance: number): boolean {
    return this.next(GATHER_RANDOM_TYPE.PROB, 1, FULL) <= Math.abs(Math.floor(chance));
  }
}

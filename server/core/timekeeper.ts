// The clock of a running server: the machine's, unless that has plainly gone wrong. A small board without a battery starts in some year past, and learns the
// time from the network a little later; by then the game would have ended everybody's cards and contests.
import { DAY, MINUTE } from '../../src/rules/time';
import type { Clock } from './game';
import { machine, stopwatch } from './platform';

/** The seconds by which the machine's clock may leap, back or ahead, and is still believed at once. */
const BELIEVED = { back: MINUTE, ahead: 183 * DAY };
/** The time after which a clock is believed that has leapt further and was left so: a short one if the game may have rested for so long. */
const PATIENCE = { short: { seconds: MINUTE, words: 'a minute' }, long: { seconds: 10 * MINUTE, words: 'ten minutes' } };
/** The seconds for which a game may have rested. A clock that is further ahead is mostly wrong, and would end everybody's cards and contests. */
const LONGEST_REST = 2 * 365 * DAY;
/** When the game was written, in seconds. No clock that lies before is ever right: after a power cut the network may be away for hours, too. */
const WRITTEN = Date.UTC(2026, 0) / 1000;

const shown = (seconds: number) => new Date(seconds * 1000).toLocaleString('en-GB');

/** Goes on from the last time that was saved while the machine's clock lies before it, or far ahead. */
export class Timekeeper implements Clock {
  readonly random = machine.random;
  /** Seconds from the stopwatch's time to the game's. */
  private ahead: number;
  /** The machine's clock while it isn't believed: how far it is ahead of the stopwatch, and until when on that. */
  private doubted?: { ahead: number; until: number };

  constructor(
    private readonly tell: (words: string) => void,
    private readonly clock = () => machine.now() / 1000,
    private readonly elapsed = stopwatch,
  ) {
    this.ahead = clock() - elapsed();
  }

  goOnFrom(time: number): void {
    this.ahead = time / 1000 - this.elapsed();
  }

  now(): number {
    const elapsed = this.elapsed();
    const ahead = this.clock() - elapsed;
    const leap = ahead - this.ahead;
    const isBelieved = leap > -BELIEVED.back && leap < BELIEVED.ahead;
    if (!isBelieved && Math.abs(ahead - (this.doubted?.ahead ?? Number.POSITIVE_INFINITY)) > MINUTE) this.doubt(ahead, elapsed);
    if (isBelieved || (elapsed > this.doubted!.until && this.clock() > WRITTEN)) {
      this.ahead = ahead;
      this.doubted = undefined;
    }
    return Math.round(1000 * (elapsed + this.ahead));
  }

  private doubt(ahead: number, elapsed: number): void {
    const leap = ahead - this.ahead;
    const { seconds, words } = PATIENCE[leap > 0 && leap < LONGEST_REST ? 'short' : 'long'];
    this.doubted = { ahead, until: elapsed + seconds };
    const orLeft = elapsed + ahead > WRITTEN ? `, or has been left so for ${words}` : '';
    this.tell(
      `This machine's clock says ${shown(elapsed + ahead)}, but in the game it is ${shown(elapsed + this.ahead)}. The game goes on from there until the clock is put right${orLeft}.`,
    );
  }
}

// Chance in a battle. Each battle has dice of its own: the same seed gives the same battle.
import { seeded } from '../../rules/chance';

export class dice {
  /** A random number from 0 to below 1. */
  private readonly roll: () => number;

  constructor(seed: number) {
    this.roll = seeded(seed);
  }

  /** A whole number from low to high; each end comes half as often as a number between them. */
  getRandomNum(low: number, high: number): number {
    return low + Math.round(this.roll() * (high - low));
  }

  /** Rolls a chance in percent, rounded down; NaN always hits. */
  isChanceHitRand(percent: number): boolean {
    const whole = Math.abs(Math.floor(percent));
    if (whole === 0) return false;
    return !(whole < 100) || this.getRandomNum(1, 10000) <= 100 * whole;
  }

  /** Rolls a chance in 1/10000. */
  hits(rate: number): boolean {
    return this.isChanceHitRand(rate / 100);
  }

  /** A random entry of the list; as in getRandomNum, the first and the last come half as often. */
  pick<T>(list: readonly T[]): T {
    return list[this.getRandomNum(0, list.length - 1)];
  }
}

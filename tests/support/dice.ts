// Random numbers for the checks that play at random: the same seed makes the same run.
import { seeded } from '../../src/rules/chance';

/** A seeded generator, with helpers to pick and shuffle. */
export class Dice {
  /** A random number from 0 up to, not including, 1. */
  readonly roll: () => number;

  constructor(seed: number) {
    this.roll = seeded(seed);
  }
  chance = (share: number) => this.roll() < share;
  below = (limit: number) => Math.floor(this.roll() * limit);
  pick = <T>(list: readonly T[]): T => list[this.below(list.length)];
  /** A list of 1 to `most` things. */
  some = <T>(most: number, make: () => T): T[] => Array.from({ length: 1 + this.below(most) }, make);
  shuffled = <T>(list: readonly T[]): T[] =>
    list
      .map(item => [this.roll(), item] as const)
      .sort((a, b) => a[0] - b[0])
      .map(([, item]) => item);
}

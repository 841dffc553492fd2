// Ways of drawing lots. Each takes the caller's dice: p.random on the server, platform.random on the client.
import { total } from './maths';

/** Answers a number from 0 up to, not including, 1. */
type Random = () => number;

/** Dice that fall the same way for the same seed. */
export function seeded(seed: number): Random {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A random whole number from low to high, both included and each equally likely. */
export const wholeBetween = (low: number, high: number, random: Random): number => low + Math.floor(random() * (high - low + 1));

export const pick = <T>(list: readonly T[], random: Random): T => list[Math.floor(random() * list.length)];

/** A random entry of the list, each as likely as its weight says. */
export function weighted<T>(list: readonly T[], weight: (item: T, i: number) => number, random: Random): T {
  const weights = list.map(weight);
  let rest = random() * total(weights);
  return list.find((_, i) => (rest -= weights[i]) < 0) ?? list[list.length - 1];
}

export const shuffled = <T>(list: readonly T[], random: Random): T[] =>
  list
    .map(item => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

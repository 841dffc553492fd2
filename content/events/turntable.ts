// Turning Lamp: sixteen slots, each won once, and a chest for all of them.
import { type Good, prize } from './fair';
import { columns, eventRows, numberedRows, shares } from './rows';

export const SPINS_A_DAY = 3;
export const YUAN_A_SPIN = 6;

/** The slots round the ring, each a good and its shares. The first of every four is framed. */
// biome-ignore format: a quarter of the ring a line
const SLOTS: readonly (readonly [Good, number])[] = [
  ['cards', 6], ['coins', 2], ['whetstones', 4], ['cards', 1],
  ['coins', 8], ['whetstones', 2], ['cards', 2], ['coins', 4],
  ['cards', 6], ['whetstones', 2], ['coins', 4], ['cards', 3],
  ['whetstones', 8], ['cards', 2], ['coins', 2], ['whetstones', 4],
];

export const turningLamp = eventRows(level => ({
  cases: numberedRows(
    SLOTS.map(([good, count], i) => {
      const [reward, num] = prize(level, good, count);
      return { number: i + 1, reward, num };
    }),
  ),
  extra: { 1: columns(shares(level, { ingots: 16 }), 'reward', 'num') },
}));
export type SlotRow = ReturnType<typeof turningLamp>['cases'][string];

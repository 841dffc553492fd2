// The mine: pickaxes that come back with time, the furnaces' queue, and what finds give.
import { type ByType, cell, sumOf } from './effects';
import { refill } from './refill';
import { effectsIn } from './weapons';

export const PICKAXES = new refill('digNum', 'digTime');

interface Loaded {
  materialID: number;
  endTime: number;
}

/** The furnaces that aren't done: the first melts, the others wait. */
export const queueOf = <T extends Loaded>(furnaces: readonly T[], now: number): T[] =>
  furnaces.filter(({ materialID, endTime }) => materialID && endTime > now).sort((a, b) => a.endTime - b.endTime);

/** Seconds of fire that this ore still needs; waiting for its turn doesn't count. */
export function fireNeeded<T extends Loaded>(furnaces: readonly T[], furnace: T, now: number): number {
  const ahead = queueOf(furnaces, now).filter(({ endTime }) => endTime < furnace.endTime);
  return Math.max(0, furnace.endTime - (ahead.at(-1)?.endTime ?? now));
}

/** The finds of a row of table shenbingtupu. */
export const findsOf = (set: object): number[] => [1, 2, 3].map(n => cell(set, `needItemId${n}`)).filter(Boolean);
export const isComplete = (set: object, collected: readonly number[]): boolean => findsOf(set).every(id => collected.includes(id));
export const findsAttr = (sets: readonly object[], collected: readonly number[]): ByType =>
  sumOf(...sets.filter(set => isComplete(set, collected)).map(effectsIn));

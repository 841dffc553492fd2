/*
 * Declares protocol module 9, a set of slots that can be locked, spun and exchanged. onQuery and
 * onUpdate carry whole slots, but onChangeLock maps its keys to bare numbers and cannot be handled
 * as slots.
 */
import type { ById, Dropped } from '../records';
import { data, int, module } from '../schema';

export interface PuzzleSlot {
  id: number;
  lock: number;
}

const ActivityPuzzle = module(
  9,
  {
    query: [int('actId', 0)],
    changeLock: [int('actId', 0), int('position', 0)],
    spinning: [int('actId', 0)],
    exchange: [int('actId', 0)],
  },
  {
    onQuery: data<ById<PuzzleSlot>>(),
    onUpdate: data<ById<PuzzleSlot>>(),
    onExchange: data<Dropped>(),
    onChangeLock: data<ById<number>>(),
  },
);
export default ActivityPuzzle;
declare module '../schema' {
  interface Protocol {
    ActivityPuzzle: typeof ActivityPuzzle;
  }
}

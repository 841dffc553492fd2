/*
 * Declares the messages for an event that is either rewarded by its eventID or skipped; skip has
 * no argument to name one. Updates are Partial and have to be merged into the full record.
 */
import type { Done, Dropped } from '../records';
import { data, int, module } from '../schema';

export interface MysteryRecord {
  number: number;
  refreshTime: number;
  eventID: number;
  power?: number;
}

const Mystery = module(
  54,
  {
    query: [],
    reward: [int('eventID')],
    skip: [],
  },
  {
    onSetMysteryDB: data<MysteryRecord>(),
    onUpdateMysteryDB: data<Partial<MysteryRecord>>(),
    onQuery: data<Done>(),
    onReward: data<Dropped>(),
    onSkip: data<Done>(),
  },
);
export default Mystery;
declare module '../schema' {
  interface Protocol {
    Mystery: typeof Mystery;
  }
}

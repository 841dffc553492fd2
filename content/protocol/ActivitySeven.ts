/*
 * Declares protocol module 11: tasks, purchases and progress awards. Updates carry the same
 * SevenData as the first message, with sevenDB required and the other fields optional.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';
import type { TaskState } from './ActivityAchieve';

export interface SevenRecord {
  data: ById<TaskState>;
  award: ById<number>;
  percent: number;
}
export interface SevenData {
  sevenDB: ById<SevenRecord>;
  day?: number;
  /**
   * An absent time is not 0, and a test for falsiness would treat the two alike; compare with
   * undefined.
   */
  actRemainTime?: number;
  awardRemainTime?: number;
  shopValue?: unknown;
}

const ActivitySeven = module(
  11,
  {
    progressAward: [int('actID', 0), int('progressID', 0)],
    takeAward: [int('actID', 0), int('sevenID', 0), int('choose', 0)],
    buyHalf: [int('actID', 0), int('sevenID', 0)],
  },
  {
    onSetSevenDB: data<SevenData>(),
    onUpdateSevenDB: data<SevenData>(),
    onQuerySevenDB: data<Done>(),
    onTakeAward: data<Dropped>(),
    onBuyHalf: data<Dropped>(),
    onProgressAward: data<Dropped>(),
  },
);
export default ActivitySeven;
declare module '../schema' {
  interface Protocol {
    ActivitySeven: typeof ActivitySeven;
  }
}

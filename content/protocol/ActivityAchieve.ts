/*
 * Declares protocol module 1: calls to claim achievement rewards, and the types of the messages
 * that bring back state and drops. Updates are typed Partial, so a handler must keep the fields
 * that an update leaves out.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, module } from '../schema';

/** One task. v: the progress; s: 0 open, 1 claimable, 2 taken. */
export interface TaskState {
  v: number;
  s: number;
}
export interface AchieveRecord {
  level: number;
  status: number;
  data: ById<TaskState>;
  completed: number[];
}

const ActivityAchieve = module(
  1,
  {
    takeAward: [int('actID')],
    updateAchieveLv: [],
    takeDayAchieve: [],
  },
  {
    onSetAchieveDB: data<AchieveRecord>(),
    onUpdateAchieveDB: data<Partial<AchieveRecord>>(),
    onTakeAward: data<Dropped>(),
    onUpdateAchieveLv: data<Done>(),
    onTakeDayAchieve: data<Dropped>(),
  },
);
export default ActivityAchieve;
declare module '../schema' {
  interface Protocol {
    ActivityAchieve: typeof ActivityAchieve;
  }
}

/*
 * Declares the call that claims a task's reward and the messages for the lamp record. A claim
 * names godID, godLv and taskID together; updates are Partial and have to be merged.
 */
import type { ById, Dropped } from '../records';
import { data, int, module } from '../schema';
import type { TaskState } from './ActivityAchieve';

/** Tasks 1 to 4 of the present lamp: s 0 open, 1 ready, 2 claimed; v progress. */
export interface LampRecord {
  godID: number;
  godLv: number;
  task: ById<TaskState>;
}

const GodTask = module(
  40,
  {
    reward: [int('godID', 0), int('godLv', 0), int('taskID', 0)],
  },
  {
    onSetGodTaskDB: data<LampRecord>(),
    onUpdateGodTaskDB: data<Partial<LampRecord>>(),
    onReward: data<Dropped>(),
  },
);
export default GodTask;
declare module '../schema' {
  interface Protocol {
    GodTask: typeof GodTask;
  }
}

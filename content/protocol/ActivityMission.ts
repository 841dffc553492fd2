/*
 * Declares protocol module 8, the daily tasks and the boxes that go with their score. The record
 * is typed whole when set and Partial when updated, so an update can bring data without score or
 * box.
 */
import type { ById, Dropped } from '../records';
import { data, int, module } from '../schema';
import type { TaskState } from './ActivityAchieve';

/** Daily tasks: box holds the taken rows of activitymissionscore. */
export interface MissionRecord {
  level: number;
  score: number;
  box: number[];
  data: ById<TaskState>;
}

const ActivityMission = module(
  8,
  {
    takeAward: [int('ID')],
    takeBox: [int('ID')],
  },
  {
    onSetMissionDB: data<MissionRecord>(),
    onUpdateMissionDB: data<Partial<MissionRecord>>(),
    onTakeAward: data<Dropped>(),
    onTakeBox: data<Dropped>(),
  },
);
export default ActivityMission;
declare module '../schema' {
  interface Protocol {
    ActivityMission: typeof ActivityMission;
  }
}

// The holiday draw as its pop-ups and its red point read it.
import type { HolidayTaskRow } from '../../../content/events/holiday';
import type { TaskState } from '../../../content/protocol/ActivityAchieve';
import type { ById } from '../../../content/records';
import { activitySeconds } from '../../foundation/formats';
import { server } from '../../foundation/ports';
import { TASK } from '../../rules/tasks';
import { activitydata } from '../activitydata';

export type HolidayTask = HolidayTaskRow & TaskState;

const hasCome = (time: number | string): boolean => server.getNowServerTime() >= activitySeconds(time);

/** Whether the draw is still open; after to_end_time only exchanging is left. */
export const isDrawing = ({ control }: activitydata): boolean => !!control && !hasCome(control.to_end_time ?? '');
export const isUnlocked = (task: HolidayTask): boolean => hasCome(task.unlockTime);
export const isReady = (task: HolidayTask): boolean => task.s === TASK.READY;

/** The tasks of the event with this id, each with its state. */
export function holidayTasks(activity: number): HolidayTask[] {
  const { cases, progress } = new activitydata<ById<TaskState>, HolidayTaskRow>(activity);
  return cases.map(row => ({ ...row, v: 0, s: TASK.OPEN, ...progress[row.ID] }));
}

export const hasTaskReward = (holiday: activitydata): boolean =>
  holidayTasks(holiday.extraSetting('missionID')).some(task => isReady(task) && isUnlocked(task));

/*
 * Keeps the records of the first week in the shared activity store and answers questions about its
 * tasks and boxes. The handler's set and update replies both end in setSeverActivity, and the
 * getters read the same records back for the view and the red points. The remaining replies only
 * emit events, after showing the reward where there is one.
 */
import type { TaskState } from '../../../content/protocol/ActivityAchieve';
import type { SevenData, SevenRecord } from '../../../content/protocol/ActivitySeven';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { handler } from '../../net/csdefmanager';
import { TASK } from '../../rules/tasks';
import { type Added, activitymamanager, addToStore } from '../activitymamanager';
import { notice, reward } from '../replies';
import { openDays } from './days';

const PROGRESS = { BELOW: 1, REACHED: 2, TAKEN: 3 } as const;

const week = addToStore({
  /** Keeps each record of a first week as the value named by its event's id. */
  setSeverActivity({ sevenDB }: SevenData): void {
    // Only the events named in the message are set, each with its whole record.
    for (const [id, record] of Object.entries(sevenDB)) this.setValue(id, record);
  },
  updateSeverActivity(changed: SevenData): void {
    this.setSeverActivity(changed);
  },
  getSevenDayByAcitivityID(activity: number): SevenRecord | undefined {
    return this.getValue(String(activity));
  },
  /** The tasks of one day and tab; their keys are day × 10000 + tab × 100 + n. */
  getSevenDayActivity(activity: number, day: number, tab: number): ById<TaskState> {
    // A day outside 1 to 7 gives no tasks, as does an event without a record.
    const tasks = day >= 1 && day <= 7 ? Object.entries(this.getSevenDayByAcitivityID(activity)?.data ?? {}) : [];
    // Key 30215 gives 302 = 100 × 3 + 2, which is day 3, tab 2, whatever its last two digits.
    return Object.fromEntries(tasks.filter(([key]) => Math.floor(Number(key) / 100) === 100 * day + tab));
  },
  getSevenActivityProgressByID(activity: number, extra: string | number, progressID: number): number {
    const { percent = 0, award = {} } = this.getSevenDayByAcitivityID(activity) ?? {};
    // A box that is not configured gives NaN here, and any comparison with NaN is false. The
    // negated >= therefore yields BELOW, where a plain < would let the box pass as reached.
    if (!(percent >= Number(this.getActivityExtraConfig(extra)?.[progressID]?.progress))) return PROGRESS.BELOW;
    return award[progressID] === 1 ? PROGRESS.TAKEN : PROGRESS.REACHED;
  },
  /** Whether a first week has a box to claim, or a task of today or an earlier day. */
  isSevenDayPrize(activity: number, extra: string | number): boolean {
    const control = this.getActivityConfigByID(activity);
    const record = this.getSevenDayByAcitivityID(activity);
    // Without a running event there is no end time from which openDays could count.
    if (!control || !record) return false;
    const today = openDays(control);
    const boxes = Object.keys(this.getActivityExtraConfig(extra) ?? {});
    // A ready task counts only once its day is open: key 30215 belongs to day 3, so it gives no
    // red point while today is 2.
    return (
      Object.entries(record.data ?? {}).some(([key, { s }]) => s === TASK.READY && Math.floor(Number(key) / 10_000) <= today) ||
      boxes.some(box => this.getSevenActivityProgressByID(activity, extra, Number(box)) === PROGRESS.REACHED)
    );
  },
});
/**
 * Tells TypeScript about the functions added above, so that they can be called on the manager.
 */
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof week> {}
}

/** Answers about the tasks of the first week. */
export class ActivitySeven extends handler implements Handles<'ActivitySeven'> {
  onSetSevenDB({ data }: Reply<'ActivitySeven', 'onSetSevenDB'>): void {
    activitymamanager.instance.setSeverActivity(data);
  }
  onUpdateSevenDB({ data }: Reply<'ActivitySeven', 'onUpdateSevenDB'>): void {
    activitymamanager.instance.updateSeverActivity(data);
  }
  onQuerySevenDB = notice(NET_EVT.ACTIVITY_SEVEN_QUERY);
  onTakeAward = reward(NET_EVT.ACTIVITY_SEVEN_TAKE_AWARD);
  onBuyHalf = reward(NET_EVT.ACTIVITY_SEVEN_BUY_HALF);
  onProgressAward = reward(NET_EVT.ACTIVITY_SEVEN_PROGRESS_AWARD);
}

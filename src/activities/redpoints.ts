// Which events have a red point. Each type registers its own rule (types.ts).
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import type { EventType } from '../rules/events';
import { activitydata } from './activitydata';
import { type Added, addToStore } from './activitymamanager';
import { activityType } from './types';

const redpoints = addToStore({
  isActivityPrizeByActID(tp: EventType, activity: number): boolean {
    return !!activityType(tp).isPrize?.(new activitydata(activity));
  },
  /** Whether any of these events still runs and has a red point. */
  isPrizeIn(records: readonly ActivityControl[]): boolean {
    return records.some(({ tp, activity }) => this.getActivityConfigByID(activity) && this.isActivityPrizeByActID(tp, activity));
  },
  /** Whether any event has a red point; with `indexType`, any event of that category. */
  isActivityPrize(indexType?: number): boolean {
    return this.isPrizeIn(this.controls.filter(record => indexType === undefined || record.indexType === indexType));
  },
});
declare module './activitymamanager' {
  interface activitymamanager extends Added<typeof redpoints> {}
}

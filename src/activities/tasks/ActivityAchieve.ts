/*
 * Takes the server's answers about achievements and keeps the record in the store shared through
 * activitymamanager. A set answer replaces achieveDB and an update is merged into it, while the
 * remaining answers are passed on as events. The module declaration gives the added members their
 * types on the manager.
 */
import type { AchieveRecord } from '../../../content/protocol/ActivityAchieve';
import type { Handles, Reply } from '../../../content/schema';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { type Added, activitymamanager, addToStore } from '../activitymamanager';
import { reward } from '../replies';

const achievements = addToStore({
  achieveDB: {} as Partial<AchieveRecord>,

  setDailyAchieve(record: AchieveRecord): void {
    this.achieveDB = record;
  },
  // Merges only the top level: a field in the update replaces the old one whole, nested values
  // included. The result is a new object, so a reference kept from before does not see the change.
  updateDailyAchieve(record: Partial<AchieveRecord>): void {
    this.achieveDB = { ...this.achieveDB, ...record };
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof achievements> {}
}

/** Answers about achievements and ranks of fame. */
export class ActivityAchieve extends handler implements Handles<'ActivityAchieve'> {
  onSetAchieveDB({ data }: Reply<'ActivityAchieve', 'onSetAchieveDB'>): void {
    activitymamanager.instance.setDailyAchieve(data);
  }
  onUpdateAchieveDB({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveDB'>): void {
    activitymamanager.instance.updateDailyAchieve(data);
  }
  onTakeAward = reward(NET_EVT.ACTIVITY_ACHIEVE_TAKE_AWARD);
  /**
   * Stores nothing: the event is what starts the rise on the achievetask page.
   */
  onUpdateAchieveLv({ data }: Reply<'ActivityAchieve', 'onUpdateAchieveLv'>): void {
    tipsmanager.instance.flyMsg(text('upgrade') + text('successful'));
    emit(NET_EVT.ACTIVITY_ACHIEVE_UPDATE_ACHIEVELV, data);
  }
  onTakeDayAchieve = reward(NET_EVT.ACTIVITY_ACHIEVE_TAKE_DAY_ACHIEVE);
}

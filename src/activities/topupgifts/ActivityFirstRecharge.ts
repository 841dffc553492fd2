/*
 * Keeps the records of the first top-up gifts in activitymamanager, by event id, and fills them
 * from the server's answers. A set replaces the whole collection, while an update is merged into
 * it. The pop-up and its red point read the records through getFirstGiftDB.
 */
import type { FirstRecharge } from '../../../content/protocol/ActivityFirstRecharge';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { NET_EVT } from '../../foundation/eventdef';
import { handler } from '../../net/csdefmanager';
import { type Added, activitymamanager, addToStore, merged } from '../activitymamanager';
import { notice, reward } from '../replies';

const gifts = addToStore({
  firstGiftDB: {} as ById<FirstRecharge>,

  setFirstGiftDB(records: ById<FirstRecharge>): void {
    this.firstGiftDB = records;
  },
  updateFirstGiftDB(records: ById<FirstRecharge>): void {
    this.firstGiftDB = merged(this.firstGiftDB, records);
  },
  // Before the first answer the collection is empty, so a lookup by id can give undefined and
  // callers need a fallback. Ask again after an update instead of keeping the object, since both
  // setters assign the field anew.
  getFirstGiftDB(): ById<FirstRecharge> {
    return this.firstGiftDB;
  },
});
declare module '../activitymamanager' {
  interface activitymamanager extends Added<typeof gifts> {}
}

/** Answers about the gifts for the first top-up. */
export class ActivityFirstRecharge extends handler implements Handles<'ActivityFirstRecharge'> {
  onSetFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onSetFirstRechargeDB'>): void {
    activitymamanager.instance.setFirstGiftDB(data);
  }
  onUpdateFirstRechargeDB({ data }: Reply<'ActivityFirstRecharge', 'onUpdateFirstRechargeDB'>): void {
    activitymamanager.instance.updateFirstGiftDB(data);
  }
  onReward = reward(NET_EVT.ACTIVITY_FIRSTGIFT_REWARD);
  onQuery = notice(NET_EVT.ACTIVITY_FIRSTGIFT_QUERY);
}

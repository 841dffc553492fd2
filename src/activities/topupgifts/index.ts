// Gifts for topping up: the first time, today, and on several days.
import type { ById } from '../../../content/records';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import { type ListedRow, topupDays } from '../../rules/gifts';
import type { activitydata } from '../activitydata';
import { activitymamanager } from '../activitymamanager';
import { isListed } from '../pieces/rows';
import { registerActivity } from '../types';

export function install(): void {
  registerActivity(EVENT.FIRST_PURCHASE, { open: record => tipsmanager.instance.showFirstGifTip(record), isPrize: hasFirstGift });
  registerActivity(EVENT.TODAYS_OIL, { open: record => tipsmanager.instance.showDailyRechargeTip(record), isPrize: hasTodaysGift });
  registerActivity(EVENT.OIL_EVERY_DAY, { open: record => tipsmanager.instance.showRechargeagaintip(record), isPrize: hasGiftForDays });
}

/**
 * A value of 0 or less marks a gift that waits to be claimed. A day without an entry does not
 * count, because undefined <= 0 is false: { 1: 5, 2: 0 } is true through day 2, { 1: 5 } is not.
 */
function hasFirstGift({ id }: activitydata): boolean {
  const { singleNum = {}, accuNum = {} } = activitymamanager.instance.getFirstGiftDB()[id] ?? {};
  return [1, 2, 3].some(day => singleNum[day] <= 0 || accuNum[day] <= 0);
}

/**
 * A row counts when today's sum reaches its amount and awardNum holds nothing under its key. With
 * 60 topped up and rows of 30 and 100, just the first can be claimed.
 */
const hasTodaysGift = ({ casesByKey, progress }: activitydata<{ accu: number; awardNum: ById<unknown> }, { Recharge_number: number }>) =>
  Object.entries(casesByKey).some(([key, row]) => (progress.accu ?? 0) >= row.Recharge_number && !progress.awardNum?.[key]);

type DaysRow = ListedRow & Record<'day_num' | 'number_of_times' | 'Recharge_number', number>;
/** Whether a gift for topping up on several days can be claimed. A row may be claimed again, for a multiple of its amount. */
function hasGiftForDays({ cases, progress: { topup = {}, received = {} } }: activitydata<Record<'topup' | 'received', ById<number>>, DaysRow>): boolean {
  return cases.filter(isListed).some(row => {
    const claimed = received[row.day_num] ?? 0;
    // The claims made so far go into the count of days, as the next claim asks for a higher
    // amount. With number_of_times 3, two claims leave one more possible, and a third ends the
    // row.
    return claimed < row.number_of_times && topupDays(topup, row.Recharge_number, claimed) >= row.day_num;
  });
}

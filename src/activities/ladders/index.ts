// Ladders: rows that are claimed once a counter has reached them. activity2, the login days, is the one to copy.
import type { CountRow, LoginDayRow, LoginDays, TopupRow } from '../../../content/events/ladders';
import type { ById } from '../../../content/records';
import { EVENT } from '../../rules/events';
import type { activitydata } from '../activitydata';
import { isBeforeToday } from '../pieces/rows';
import { registerActivity } from '../types';

/**
 * Ties each event to its page and to the test for a waiting prize. The tests are consts declared
 * further down, so install may run only once this module has finished loading; an earlier call
 * would throw.
 */
export function install(): void {
  registerActivity(EVENT.DROP_BY, { page: 'activity2', isPrize: hasLoginGift });
  registerActivity(EVENT.PAID_AT_ONCE, { page: 'activity3', isPrize: hasTopupOnceAward });
  registerActivity(EVENT.IT_ADDS_UP, { page: 'activity4', isPrize: hasTopupAccuAward });
  registerActivity(EVENT.FEED_THE_CREW, { page: 'activity6', isPrize: hasJoinAward });
  registerActivity(EVENT.STEP_BY_STEP, { page: 'activity17', isPrize: hasLevelGift });
  registerActivity(EVENT.ERRANDS, { page: 'activity133', isPrize: hasTaskAward });
  // A missing pickFlag also counts as unclaimed, since only the value 1 means taken.
  registerActivity(EVENT.HELLO_GIFT, { page: 'activity131', isPrize: ({ progress }: activitydata<{ pickFlag: number }>) => progress.pickFlag !== 1 });
  registerActivity(EVENT.HOT_SOUP, { page: 'activity132', isPrize: hasDailyPick });
}

/**
 * On day 3 with take [1, 2], row 3 is reached and unclaimed, so there is a gift; on day 2 there is
 * none.
 */
const hasLoginGift = ({ cases, progress: { day = 0, take = [] } }: activitydata<LoginDays, LoginDayRow>) =>
  cases.some(({ number }) => day >= number && !take.includes(number));

/**
 * Top-ups are counted by amount, but claims by row number. With 3 completed and 2 claimed, one
 * award is waiting. An amount that was never paid compares as undefined, which gives false.
 */
const hasTopupOnceAward = ({ cases, progress: { complete = {}, awardNum = {} } }: activitydata<Record<'complete' | 'awardNum', ById<number>>, TopupRow>) =>
  cases.some(row => complete[row.Recharge_number] > (awardNum[row.number_1] ?? 0));

/**
 * Without awardNum there is no prize, however high the sum is. The key alone marks a row as
 * claimed, whatever its value.
 */
const hasTopupAccuAward = ({ cases, progress: { accu = 0, awardNum } }: activitydata<{ accu: number; awardNum: ById<number> }, TopupRow>) =>
  !!awardNum && cases.some(row => accu >= row.Recharge_number && !(row.number_1 in awardNum));

/**
 * Each row has its own progress under number_1; a row without an entry counts as 0 and unclaimed.
 */
const hasJoinAward = ({ cases, progress }: activitydata<ById<{ accu?: number; awardNum?: number }>, CountRow>) =>
  cases.some(({ number_1, number }) => !progress[number_1]?.awardNum && (progress[number_1]?.accu ?? 0) >= number);

/**
 * Claims are kept by level, not by row number. At level 12 with take {10: true}, a row for level 5
 * still gives a prize, while rows for 10 and 15 don't.
 */
const hasLevelGift = ({ cases, progress: { level = 0, take = {} } }: activitydata<{ level: number; take: ById<boolean> }, { level: number }>) =>
  cases.some(row => level >= row.level && !take[row.level]);

/**
 * One count serves all rows and is compared with number, the target; awardNum lists claimed rows
 * by number_1.
 */
const hasTaskAward = ({ cases, progress: { accu = 0, awardNum = [] } }: activitydata<{ accu: number; awardNum: number[] }, CountRow>) =>
  cases.some(row => accu >= row.number && !awardNum.includes(row.number_1));

/**
 * Uses the same test as activity132, so the red point and the button agree. A missing time counts
 * as 0.
 */
const hasDailyPick = ({ progress: { pickTIme = 0 } }: activitydata<{ pickTIme: number }>) => isBeforeToday(pickTIme);

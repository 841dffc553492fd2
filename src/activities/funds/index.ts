// Funds: bought once, they pay step by step.
import type { ById } from '../../../content/records';
import { tipsmanager } from '../../foundation/tipsmanager';
import { EVENT } from '../../rules/events';
import type { activitydata } from '../activitydata';
import { isBeforeToday } from '../pieces/rows';
import { canClaimTrack } from '../pieces/trackrow';
import { registerActivity } from '../types';

/**
 * Each isPrize test repeats the condition under which its page or pop-up lets something be
 * claimed, so a change to one needs the same change in the other. The tests are constants declared
 * below, so this may run only after the whole module has been evaluated.
 */
export function install(): void {
  registerActivity(EVENT.MERIT_BOOK, { page: 'moneysign', isPrize: hasTrackReward });
  registerActivity([EVENT.TRIALS_FUND, EVENT.TOWER_FUND], { page: 'activity33', isPrize: hasTrackReward });
  registerActivity(EVENT.GROWTH_FUND, { page: 'growfund', isPrize: hasRebate });
  registerActivity(EVENT.MONEY_BACK, { page: 'costfund', isPrize: hasCostRebate });
  // The month fund has no page: it opens a pop-up, which gets the event's record.
  registerActivity(EVENT.MONEY_JAR, { open: record => tipsmanager.instance.showMonthFundTip(record), isPrize: hasTodaysPay });
}

type Tracks = activitydata<{ accu: number; state: number; awardNum: ById<number> }, { number_1: number; itemNum: number }>;
/**
 * True when one step is both reached and still has a reward to take on a track open to the player.
 * Missing progress counts as nothing collected, bought or claimed.
 */
const hasTrackReward = ({ cases, progress: { accu = 0, state = 0, awardNum = {} } }: Tracks) =>
  cases.some(row => accu >= row.itemNum && canClaimTrack(awardNum[row.number_1] ?? 0, state > 0));

type Growth = activitydata<{ buy: ById<number>; fund: number; fundRebate: ById<unknown> }, { ID: number; condParam: number[] }, { cost: number }>;
/**
 * The fund must be bought, and one reached row must have no entry in fundRebate.
 */
const hasRebate = ({ cases, extraByKey, progress: { buy = {}, fund = 0, fundRebate = {} } }: Growth) =>
  Object.values(buy).includes(extraByKey[1]?.cost) && cases.some(row => fund >= row.condParam[0] && !(row.ID in fundRebate));

type Spending = activitydata<{ value: number; accu: number; reward: ById<unknown> }, { number_1: number; condParam: number }, { costNum: number }>;
/**
 * Without an extra record the comparison with undefined is false, so there is no prize. With 1200
 * spent of 1000 and a value of 3, an unclaimed row that asks for 3 makes it true.
 */
const hasCostRebate = ({ cases, extraByKey, progress: { value = 0, accu = 0, reward = {} } }: Spending) =>
  accu >= extraByKey[1]?.costNum && cases.some(row => value >= row.condParam && !reward[row.number_1]);

/**
 * A fund never bought has a buy_time of 0 and never counts, however old its reward_time.
 */
const hasTodaysPay = ({ progress: { buy_time = 0, reward_time = 0 } }: activitydata<{ buy_time: number; reward_time: number }>) =>
  buy_time > 0 && isBeforeToday(reward_time);

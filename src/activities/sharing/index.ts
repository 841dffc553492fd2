// Events that reach beyond the game: sharing it, on the channels that can, and the support's contact.
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager } from '../../foundation/tipsmanager';
import { configEnum } from '../../foundation/urlconfig';
import { EVENT } from '../../rules/events';
import { SHARE_REWARD, SHARING_CHANNELS } from '../../rules/gifts';
import type { activitydata } from '../activitydata';
import { registerActivity } from '../types';

/** Which spending unlocks the support's contact: the total (cumCost), or a single one (onceCost). */
const SPENT = { IN_ALL: 1, AT_ONCE: 2 };

/**
 * The five sharing events are registered first with their common channel test, then one by one
 * with their page and red point. The support's contact stands apart: it depends on spending
 * instead of the channel, and opens a tip instead of a page.
 */
export function install(): void {
  registerActivity([EVENT.SEND_WORD, EVENT.BRING_A_FRIEND, EVENT.REMEMBER_US, EVENT.DOOR_LAMP, EVENT.TEA_HOUSE], {
    isListed: () => SHARING_CHANNELS.includes(configEnum.getChannel()),
  });
  registerActivity(EVENT.SEND_WORD, { page: 'activity600', isHideFrame: true, isHideTop: true, isPrize: hasShareReward });
  registerActivity(EVENT.BRING_A_FRIEND, { page: 'activity601', isHideFrame: true, isHideTop: true, isPrize: hasFriendReward });
  registerActivity(EVENT.REMEMBER_US, { page: 'activity602', isPrize: hasFavouriteReward });
  registerActivity(EVENT.DOOR_LAMP, { page: 'activity603', isPrize: hasFavouriteReward });
  registerActivity(EVENT.TEA_HOUSE, { page: 'activity605', isHideFrame: true, isHideTop: true, isPrize: hasCircleReward });
  registerActivity(EVENT.ASK_THE_CLERK, { open: record => tipsmanager.instance.showActivityKeFuTip(record), isShown: hasSpentEnough });
}

type Shares = activitydata<
  Record<'dailyCount' | 'dailyRewardCount' | 'totalCount', number> & { totalRewardList: number[] },
  { id: number; reward_type: number; condParam: number },
  { daily_number: number }
>;
/**
 * With totalCount 5, a TOTAL row with condParam 3 counts until its id is in totalRewardList.
 */
const hasTotalReward = ({ cases, progress: { totalCount = 0, totalRewardList = [] } }: Shares) =>
  cases.some(row => row.reward_type === SHARE_REWARD.TOTAL && row.condParam <= totalCount && !totalRewardList.includes(row.id));

function hasShareReward(event: Shares): boolean {
  const { dailyCount = 0, dailyRewardCount = 0 } = event.progress;
  // Rewards are capped by daily_number: with a cap of 3, two shares and one reward taken, most is
  // 2 and 1 < 2 leaves one to claim.
  const most = Math.min(dailyCount, event.extraByKey[1]?.daily_number ?? 0);
  // No share yet today also gives a red point, as a reminder to share.
  return event.cases.length > 0 && (!dailyCount || !dailyRewardCount || dailyRewardCount < most || hasTotalReward(event));
}

/**
 * True before the first invitation too, then while the FIRST reward or a reached total is
 * unclaimed. Without a FIRST row that part is simply skipped.
 */
function hasFriendReward(event: Shares): boolean {
  const { totalCount = 0, totalRewardList = [] } = event.progress;
  const first = event.cases.find(row => row.reward_type === SHARE_REWARD.FIRST);
  return event.cases.length > 0 && (!totalCount || (!!first && !totalRewardList.includes(first.id)) || hasTotalReward(event));
}

/**
 * The defaults of 0 would look like an unclaimed reward, so hasProgress must confirm that the
 * progress has arrived.
 */
const hasFavouriteReward = ({ cases, hasProgress, progress: { count = 0, get_flag = 0 } }: activitydata<{ count: number; get_flag: number }>) =>
  cases.length > 0 && hasProgress && !D.IS_SHARE_VIEW && !(count > 0 && get_flag > 0);

/**
 * Holds until a reward has been counted for the day, also while the progress lacks that number.
 */
const hasCircleReward = ({ cases, progress }: Shares) => cases.length > 0 && !progress.dailyRewardCount;

type Contact = activitydata<Record<'cumCost' | 'onceCost', number>, Record<`cond${1 | 2}` | `condParam${1 | 2}`, number>>;
/**
 * Either condition of row 1 is enough. With cond1 = 1, condParam1 = 100 and cumCost = 120, the
 * contact shows whatever the second condition says.
 */
function hasSpentEnough({ casesByKey: { 1: row }, progress: { cumCost = 0, onceCost = 0 } }: Contact): boolean {
  // A cond other than 1 or 2 finds undefined here, and its comparison is then false.
  const spent = { [SPENT.IN_ALL]: cumCost, [SPENT.AT_ONCE]: onceCost };
  return !!row && (spent[row.cond1] >= row.condParam1 || spent[row.cond2] >= row.condParam2);
}

// The grid draw: tiles are drawn, full lines pay, and so do numbers of lines.
import type { ById } from '../../../content/records';
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { activitydata } from '../activitydata';
import { activityLayout, registerActivity } from '../types';

const REWARD = { LINE: 2, LINES: 3 };

export function install(): void {
  registerActivity(121, { open: record => tipsmanager.instance.showTip(activityLayout('activitytip121'), record), isPrize: canDrawOrClaim });
}

type Grid = activitydata<
  { mapTimes: ById<number>; lineList: ById<number[]>; lineRewardId: number[]; rewardIdList: number[] },
  Record<'ID' | 'rewardType' | 'param1' | 'param3' | 'param4', number>
>;
function canDrawOrClaim(event: Grid): boolean {
  const item = event.extraSetting('cost_item_id');
  if (!item) return false;
  if (countOf(item) >= event.extraSetting('cost_item_num_once', 999)) return true;
  const { mapTimes = {}, lineList = {}, lineRewardId = [], rewardIdList = [] } = event.progress;
  const rewards = (kind: number) => event.cases.filter(row => row.rewardType === kind && row.param3 > 0 && row.param4 > 0).sort((a, b) => a.ID - b.ID);
  const isFull = (line: number) => !!lineList[line]?.every(tile => mapTimes[tile]);
  return (
    rewards(REWARD.LINE).some(({ ID }, i) => !lineRewardId.includes(ID) && isFull(i + 1)) ||
    rewards(REWARD.LINES).some(({ ID, param1 }) => !rewardIdList.includes(ID) && lineRewardId.length >= Math.max(1, param1))
  );
}

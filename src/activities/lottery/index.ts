// The token lottery: draws bring points, points open boxes and decide a rank.
import type { ById } from '../../../content/records';
import { countOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { activitydata } from '../activitydata';
import { registerActivity } from '../types';

const TEN_DRAWS = 10;
/** The column rewardType of a box. */
const BOX = 1;

export function install(): void {
  registerActivity(115, { open: record => tipsmanager.instance.showTokenLotteryTip(record), isPrize: canDrawTenOrOpen });
}

type Lottery = activitydata<{ score: number; rewarded: ById<number> }, object, Record<'number_1' | 'rewardType' | 'param1', number>>;
function canDrawTenOrOpen(event: Lottery): boolean {
  const { score = 0, rewarded = {} } = event.progress;
  const item = event.setting('draw_item_id');
  if (!score || !item) return false;
  return (
    countOf(item) >= TEN_DRAWS || event.extra.some(row => row.rewardType === BOX && row.param1 <= score && !Object.values(rewarded).includes(row.number_1))
  );
}

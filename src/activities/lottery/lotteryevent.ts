// The token lottery as its pop-ups and its red point read it.
import type { LotteryRecord, ScoreRow } from '../../../content/events/lottery';
import { goodsOf } from '../../rules/eventgoods';
import type { activitydata } from '../activitydata';
import { boxRows, type ScoreBox } from '../fair/scorerows';

export type LotteryEvent = activitydata<LotteryRecord, object, ScoreRow>;

/** The lottery's score boxes, the lowest first. */
export function lotteryBoxes({ extra, progress: { score = 0, rewarded = [] } }: LotteryEvent): ScoreBox[] {
  return boxRows(extra)
    .map(row => ({ number: row.number_1, have: score, need: row.param1, goods: goodsOf(row), isTaken: rewarded.includes(row.number_1) }))
    .sort((a, b) => a.need - b.need);
}

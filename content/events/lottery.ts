// Lucky Dip: draws bring points, points open boxes and decide a rank.
import { REWARD_ROW } from '../../src/rules/fair';
import { brackets, GOODS, LEAST_RANKED, lots, lotsOf, ODDS, ofEach, POINTS_A_DRAW, TICKET_PAYS } from './fair';
import { columns, eventRows, FAIR_TICKET, numberedRows, settings } from './rows';

/** The fraction of a ticket's pay that comes from the boxes. */
const IN_BOXES = 0.1;
const BOXES = [50, 100, 200, 400];

export const luckyDip = eventRows(level => {
  const average = TICKET_PAYS - IN_BOXES;
  const shown = GOODS.flatMap((good, i) => {
    const prizes = lotsOf(level, good, average).map(lot => lot.prize);
    return [
      [`draw_dropid_awardid${i + 1}`, prizes.map(([id]) => id).join(';')],
      [`draw_dropid_awardNum${i + 1}`, prizes.map(([, count]) => count).join(';')],
    ];
  });
  const box = (score: number, i: number) => columns(ofEach(level, (IN_BOXES * (score - (BOXES[i - 1] ?? 0))) / POINTS_A_DRAW));
  return {
    cases: settings({
      ...(Object.fromEntries(shown) as object),
      draw_item_id: FAIR_TICKET,
      draw_one_cost: 1,
      draw_ten_cost: 10,
      list_min_score: LEAST_RANKED,
      draw_desc: [
        `一张灯会券摸一回，每回得${POINTS_A_DRAW}积分。积分能开宝箱，满${LEAST_RANKED}还能上榜，名次奖励在活动结束后随邮件送到。${ODDS[0]}`,
        `A Fair Ticket buys one dip and ${POINTS_A_DRAW} points. Points open chests, and from ${LEAST_RANKED} on they earn a rank, whose reward comes by mail at the end. ${ODDS[1]}`,
      ],
    }),
    extra: numberedRows([
      ...BOXES.map((score, i) => ({ rewardType: REWARD_ROW.BOX as number, param1: score, param2: 0, ...box(score, i) })),
      ...brackets(level).map(({ from, to, goods }) => ({ rewardType: REWARD_ROW.RANK, param1: from, param2: to, ...columns(goods) })),
    ]),
    lots: lots(level, average),
    brackets: brackets(level),
  };
});
/** Either a box, for `param1` points, or the pay for the ranks from `param1` to `param2`. */
export type ScoreRow = ReturnType<typeof luckyDip>['extra'][string];
/** rewarded: the boxes that were opened, by their number_1. */
export interface LotteryRecord {
  score: number;
  rewarded: number[];
}

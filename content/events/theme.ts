// Far Guests: a summon whose Cards are shards of four heroes, and two rankings by its points.
import { shard } from '../world/draws';
import { EVENT_ID } from './calendar';
import { brackets, LEAST_RANKED, type Lot, lotsOf, ODDS, POINTS_A_DRAW, TICKET_PAYS } from './fair';
import { columns, eventRows, FAIR_TICKET, numberedRows, settings } from './rows';

/** The four heroes of Far Guests, one of each camp. */
export const FAR_GUESTS = [10027, 10041, 10052, 10058];

export const meetTheBoat = eventRows(level => {
  const asShards = (id: number) =>
    lotsOf(level, 'cards', TICKET_PAYS).map(({ prize, weight }): Lot => ({ prize: [shard({ id }), prize[1]], weight: weight / FAR_GUESTS.length }));
  const kinds = [...FAR_GUESTS.map(asShards), lotsOf(level, 'coins', TICKET_PAYS), lotsOf(level, 'whetstones', TICKET_PAYS)];
  const best = kinds.map(lots => lots.at(-1)!.prize);
  return {
    cases: {
      ...settings({
        draw_item_id: FAIR_TICKET,
        draw_one_cost: 1,
        draw_ten_cost: 10,
        draw_dropid_awardid: best.map(([id]) => id).join(';'),
        draw_dropid_awardNum: best.map(([, count]) => count).join(';'),
      }),
      draw_desc: {
        desc: ['迎远客', 'Meet the Boat'],
        value: [
          `一张灯会券迎一回，得四位远客之一的碎片、铜钱或磨石，另得${POINTS_A_DRAW}积分。积分满${LEAST_RANKED}可上两张榜。${ODDS[0]}`,
          `A Fair Ticket brings Shards of one of the four guests, Coins or Whetstones, and ${POINTS_A_DRAW} points. From ${LEAST_RANKED} points on you are in both rankings. ${ODDS[1]}`,
        ],
      },
    },
    lots: kinds.flat(),
  };
});

/** A ranking of Far Guests. condType: the number by which the client asks for it. */
const themeRanks = (condType: number) =>
  eventRows(level => ({
    cases: numberedRows(brackets(level).map(({ from, to, goods }) => ({ condType, desc: ['积分', 'Points'], rankMin: from, rankMax: to, ...columns(goods) }))),
    brackets: brackets(level),
  }));
export const ourRoad = themeRanks(EVENT_ID.OUR_ROAD);
export const allRoads = themeRanks(EVENT_ID.ALL_ROADS);
export type ThemeRankRow = Omit<ReturnType<typeof ourRoad>['cases'][string], 'desc'> & { desc: string };

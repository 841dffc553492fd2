// Long Table: tasks pay Tallies, Tallies buy draws, draws bring Compliments, which buy goods and decide a rank.
import { constants } from '../../src/rules/constants';
import { TALLIES_A_DRAW, TASK_DAY } from '../../src/rules/fair';
import { range } from '../world/words';
import { EVENT_ID } from './calendar';
import { brackets, type Good, LEAST_RANKED, lots, ODDS, POINTS_A_DRAW, prize } from './fair';
import { WAY } from './ladders';
import { columns, digits, eventRows, numberedRows, settings } from './rows';

export const TALLY = 45008;
export const COMPLIMENT = 45009;
export const INGOTS_A_TALLY = 4;
/**
 * The price in Take Home follows from the shares: two shares of Ingots cost 40. Buying out the
 * whole STOCK takes 21 shares, or 420 Compliments.
 */
const COMPLIMENTS_A_SHARE = 20;

/**
 * Everything is a setting here, so cases stays empty. help_desc is written outside settings()
 * because it carries a heading in desc beside its value.
 */
export const longTable = eventRows(level => ({
  cases: {},
  extra: {
    ...settings({
      backGroundPic: 'ui/fair/ground_table',
      shopBannerPic: 'ui/event/banner_1042',
      cost_item_id: TALLY,
      cost_item_buy_cost: INGOTS_A_TALLY,
      jieri_point_id: COMPLIMENT,
      missionID: EVENT_ID.KITCHEN_DUTY,
      shopID: EVENT_ID.TAKE_HOME,
      rankRewardID: EVENT_ID.BEST_APPETITE,
    }),
    help_desc: {
      desc: ['长桌宴', 'Long Table'],
      value: [
        `帮厨得竹筹，${TALLIES_A_DRAW}根吃一回，每回得一件奖品和${POINTS_A_DRAW}个好评。好评能换东西，累计满${LEAST_RANKED}可上榜。周日只能兑换，剩下的竹筹和好评会换成铜钱。${ODDS[0]}`,
        `Tasks pay Tallies, and ${TALLIES_A_DRAW} buy a draw: a prize and ${POINTS_A_DRAW} Compliments. Compliments buy goods, and whoever has won ${LEAST_RANKED} is ranked. Sunday is for exchanging only; what is left then becomes Coins. ${ODDS[1]}`,
      ],
    },
  },
  lots: lots(level, 0.5),
}));

// ---- Kitchen Duty ----

const { T_BATTLE_CNT, T_CRUISE_CHALLENGE, T_PET_ALL_CALL_CNT, T_QUICKBATTLE_CNT } = constants;
/**
 * At 30 + 20 + 20 Tallies a day, six days of tasks pay 420.
 */
const DAYS = 6;
const TASKS: readonly (readonly [kind: number, times: number, way: number])[] = [
  [T_PET_ALL_CALL_CNT, 60, WAY.IDLING],
  [T_BATTLE_CNT, 3, WAY.ARENA],
  [T_CRUISE_CHALLENGE, 10, WAY.PATROL],
  [T_QUICKBATTLE_CNT, 1, WAY.IDLING],
];
/** The Tallies that the three tasks of a day pay. */
export const TALLIES = [30, 20, 20];

export const kitchenDuty = eventRows((_level, from) => {
  const rows = range(DAYS).flatMap(day => {
    const morning = new Date(from * 1000);
    // Counting in calendar days keeps the local hour when the clocks change, and runs over the end
    // of a month correctly. Day 1 is the start of the run itself.
    morning.setDate(morning.getDate() + day - 1);
    return TALLIES.map((tallies, i) => {
      // The tasks rotate by one each day: day 1 takes entries 1, 2 and 3, day 2 takes 2, 3 and 0.
      // No task repeats within a day as long as TALLIES is no longer than TASKS.
      const [mssionDescID, missionProb, obtainwayID] = TASKS[(day + i) % TASKS.length];
      // Converted to a number because the client would take a string of digits for the id of a
      // text.
      const unlockTime = Number(digits(morning.getTime() / 1000));
      return { ID: TASK_DAY * day + i + 1, unlockTime, mssionDescID, missionProb, obtainwayID, ...columns([[TALLY, tallies]], 'rewardID', 'rewardNum') };
    });
  });
  return { cases: Object.fromEntries(rows.map(row => [row.ID, row])) };
});
export type HolidayTaskRow = ReturnType<typeof kitchenDuty>['cases'][string];

// ---- Take Home ----

const STOCK: readonly (readonly [Good, shares: number, limit: number])[] = [
  ['ingots', 2, 2],
  ['cards', 2, 1],
  ['ingots', 1, 2],
  ['cards', 1, 3],
  ['whetstones', 1, 5],
  ['coins', 1, 5],
];
/**
 * Rows are keyed by their place in STOCK, so reordering it gives the goods other keys.
 */
export const takeHome = eventRows(level => ({
  cases: numberedRows(STOCK.map(([good, count, limit]) => ({ CostNum: COMPLIMENTS_A_SHARE * count, limit, ...columns([prize(level, good, count)]) }))),
}));
/**
 * The rows above never set unlockLevel, so readers must cope with its absence.
 */
export type HolidayGoodsRow = ReturnType<typeof takeHome>['cases'][string] & { unlockLevel?: number };

// ---- Best Appetite ----

export const bestAppetite = eventRows(level => ({
  cases: numberedRows(brackets(level).map(({ from, to, goods }) => ({ rankMin: from, rankMax: to, ...columns(goods, 'reward', 'num') }))),
  brackets: brackets(level),
}));
/**
 * The key is the bracket's place, not a rank; a rank finds its row through rankMin and rankMax.
 */
export type HolidayRankRow = ReturnType<typeof bestAppetite>['cases'][string];

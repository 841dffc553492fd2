// Roadwork: food persuades a beast to leave the road, and feeds the crew that mends it.
import { REWARD_ROW } from '../../src/rules/fair';
import { HOUR } from '../../src/rules/time';
import { brackets, GOODS, prize } from './fair';
import { columns, eventRows, FAIR_TICKET, numberedRows, settings } from './rows';

export interface Food {
  id: number;
  /** The points that one of this food counts. */
  step: number;
  /** How many of it bring a Fair Ticket in the road's event. */
  goal: number;
}
export const BUNS = { id: 45031, step: 1, goal: 20 };
export const PICKLES = { id: 45032, step: 2, goal: 10 };
export const CHICKEN = { id: 45033, step: 5, goal: 4 };
export const TEA = { id: 45034, step: 3, goal: 5 };
const FOR_THE_BEAST: readonly Food[] = [BUNS, PICKLES, CHICKEN];
export const FOODS: readonly Food[] = [...FOR_THE_BEAST, TEA];

/** The points at which a round ends; few enough for one player alone. */
export const ROUND = 150;
export const REST_SECONDS = HOUR;
/** The boxes: the points that each needs, and its shares of each good. It pays half as many shares of Ingots. */
const BOXES = [
  [30, 3],
  [60, 4],
  [100, 5],
  [150, 8],
];

const boxes = (level: number) =>
  BOXES.map(([point, count]) => ({
    rewardType: REWARD_ROW.BOX as number,
    point,
    param1: 0,
    param2: 0,
    ...columns([prize(level, 'ingots', count / 2), ...GOODS.map(good => prize(level, good, count))]),
  }));
/** Settings of each food: cost_item1, cost_item2 … */
const each = (foods: readonly Food[], cells: (food: Food) => Record<string, number>) =>
  Object.fromEntries(foods.flatMap((food, i) => Object.entries(cells(food)).map(([name, value]) => [name + (i + 1), value])));

export const moveItAlong = eventRows(level => ({
  cases: settings({ total: ROUND, ...each(FOR_THE_BEAST, ({ id, step }) => ({ cost_item: id, item_dmg: step })) }),
  extra: numberedRows(boxes(level)),
  foods: FOR_THE_BEAST,
}));

export const mendTheRoad = eventRows(level => ({
  cases: settings({
    total: ROUND,
    obtainway_mission: 232,
    obtainway_giftpack: 233,
    ...each(FOODS, ({ id, step, goal }) => ({ cost_item: id, item_speed: step, reward_speed: goal, reward_static: FAIR_TICKET })),
  }),
  extra: numberedRows([
    ...boxes(level),
    ...brackets(level).map(({ from, to, goods }) => ({ rewardType: REWARD_ROW.RANK, point: 0, param1: from, param2: to, ...columns(goods) })),
  ]),
  foods: FOODS,
  brackets: brackets(level),
}));
/** Either a box, for a contribution of `point`, or the pay for the ranks from `param1` to `param2`. */
export type DonationRow = ReturnType<typeof moveItAlong>['extra'][string];

// Ladders: rows that are claimed once a counter has reached them.
import { constants } from '../../src/rules/constants';
import { range } from '../world/words';
import { BUNS, CHICKEN, PICKLES, TEA } from './donation';
import { columns, eventRows, FAIR_TICKET, FOR_ALL, numberedRows, type Pay, type RowOf, shares } from './rows';

/** Drop By: the same for each of seven login days. */
export const loginDays = eventRows(level => ({
  cases: numberedRows(
    range(7, 1).map(day => ({ number: day, type: constants.T_LOGIN_DAY, jump: 0, ...columns([[FAIR_TICKET, 2], ...shares(level, { ingots: 1 })]) })),
  ),
}));
export type LoginDayRow = ReturnType<typeof loginDays>['cases'][string];
/** day: on how many days the player has come. take: the rows that he has claimed, by their day. */
export interface LoginDays {
  day: number;
  take: number[];
}

/** The rows of obtainway that lead to where tasks are done. */
export const WAY = { IDLING: 3, ARENA: 19, GEAR: 201, TRAVEL: 204, TASKS: 205, PATROL: 217 };

const chores = (type: number, jump: number, targets: number[]) => targets.map(number => ({ type, number, jump }));
/** Ten tasks that a usual player finishes in five days, also when road and gear have come to their end. */
const WEEKS_WORK = [
  ...chores(constants.T_PET_ALL_CALL_CNT, WAY.IDLING, [60, 120, 200, 300]),
  ...chores(constants.T_BATTLE_CNT, WAY.ARENA, [5, 10, 15]),
  ...chores(constants.T_CRUISE_CHALLENGE, WAY.PATROL, [10, 30, 60]),
];
const A_MEAL: Pay = [
  [BUNS.id, 10],
  [PICKLES.id, 5],
  [TEA.id, 2],
  [CHICKEN.id, 2],
];
export const feedTheCrew = eventRows(() => ({ cases: numberedRows(WEEKS_WORK.map(task => ({ ...task, ...columns(A_MEAL) }))) }));
export type CountRow = RowOf<typeof feedTheCrew>;

export const airTheRooms = eventRows(level => {
  const pay = columns([[FAIR_TICKET, 2], ...shares(level, { coins: 1, cards: 1, whetstones: 1 })]);
  return { cases: numberedRows(WEEKS_WORK.map(({ type, ...task }) => ({ condType: type, ...task, ...pay }))) };
});
export type ThemeTaskRow = RowOf<typeof airTheRooms>;

export const errands = eventRows(level => {
  const pay = columns([[FAIR_TICKET, 5], ...shares(level, { ingots: 1 })]);
  return { cases: numberedRows(chores(constants.T_DAILY_TASK_CNT, WAY.TASKS, [4, 10, 18, 26, 34, 42]).map(task => ({ ...task, ...pay }))) };
});

/** Step by Step. Its rows are claimed by their level. */
export const levelGifts = eventRows(() => ({
  cases: Object.fromEntries(
    range(16).map(n => {
      const level = 10 * n;
      return [level, { number_1: n, level, type: constants.T_OWER_LEVEL, ...columns(shares(level, { cards: 2, ingots: 3 }), 'rewardID', 'rewardNum') }];
    }),
  ),
}));
export type LevelRow = RowOf<typeof levelGifts>;

/** Rows for amounts of yuan, each with its shares of one good. */
export const forYuan = (level: number, good: 'coins' | 'cards' | 'whetstones', pay: Record<number, number>) =>
  Object.entries(pay).map(([yuan, count]) => ({ Recharge_number: Number(yuan), ...FOR_ALL, ...columns(shares(level, { [good]: count })) }));

export const paidAtOnce = eventRows(level => ({
  cases: numberedRows(forYuan(level, 'coins', { 6: 1, 30: 5, 68: 11 }).map(row => ({ ...row, number_of_times: 2 }))),
}));
export type TopupOnceRow = RowOf<typeof paidAtOnce>;
export const itAddsUp = eventRows(level => ({ cases: numberedRows(forYuan(level, 'cards', { 6: 1, 30: 4, 68: 5, 98: 6 })) }));
export type TopupRow = RowOf<typeof itAddsUp>;

/** Events that are one gift. */
export const oneGift = (pay: (level: number) => Pay) => eventRows(level => ({ cases: numberedRows([columns(pay(level))]) }));
export const helloGift = oneGift(level => shares(level, { cards: 3, ingots: 5 }));
export const hotSoup = oneGift(level => shares(level, { cards: 1, whetstones: 1 }));

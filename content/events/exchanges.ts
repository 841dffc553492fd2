// Exchanges: goods for Ingots or for Fair Tickets, each a limited number of times.
import type { Text } from '../schema';
import { MONEY } from '../world/money';
import type { Good } from './fair';
import { columns, eventRows, FAIR_TICKET, FOR_ALL, numberedRows, type Pay, type RowOf, shares } from './rows';

const WARES: readonly (readonly [Good, name: Text])[] = [
  ['cards', ['一叠拜帖', 'A Stack of Cards']],
  ['whetstones', ['一筐磨石', 'A Basket of Whetstones']],
  ['coins', ['一串铜钱', 'A String of Coins']],
];
/**
 * `optional` is 1 for a row whose goods are a choice, which also raises its quality from 3 to 4.
 */
const ware = (desc: Text, goods: Pay, number_of_times: number, price: Record<'costID' | 'costNum' | 'realCostNum', number>, optional = 0) => ({
  desc,
  quality: 3 + optional,
  number_of_times,
  optional,
  ...price,
  ...FOR_ALL,
  ...columns(goods),
});

const BY_THE_LOAD: typeof WARES = [
  ['coins', ['一坛铜钱', 'A Jar of Coins']],
  ['cards', ['一箱拜帖', 'A Trunk of Cards']],
  ['whetstones', ['一船磨石', 'A Boatload of Whetstones']],
];

/** Twelve shares in all, for Ingots; each row sells so many of them at once. */
const reduced = (wares: typeof WARES, size: number) =>
  eventRows(level => ({
    cases: numberedRows(
      wares.map(([good, name]) => ware(name, shares(level, { [good]: size }), 4 / size, { costID: MONEY.INGOTS, costNum: 15 * size, realCostNum: 12 * size })),
    ),
  }));
/**
 * Four purchases of one share for each of three goods make the twelve. Each costs 12 Ingots
 * instead of 15.
 */
export const lastPrices = reduced(WARES, 1);
/**
 * The same twelve shares in two purchases a row, at 24 instead of 30. A size has to divide 4, or
 * the number of purchases isn't whole.
 */
export const farGoods = reduced(BY_THE_LOAD, 2);
export type ExchangeRow = RowOf<typeof lastPrices>;

const A_TICKET = { costID: FAIR_TICKET, costNum: 1, realCostNum: 1 };
/**
 * Two shares for a ticket are close to what the games pay, 0.7 of each of three goods or 2.1 in
 * all. Buying everything takes 3 × 8 + 6 = 30 tickets.
 */
export const ticketBooth = eventRows(level => ({
  cases: numberedRows([
    ...WARES.map(([good, name]) => ware(name, shares(level, { [good]: 2 }), 8, A_TICKET)),
    ware(['任选一样', 'One of Your Choice'], shares(level, { cards: 2, whetstones: 2, coins: 2 }), 6, A_TICKET, 1),
  ]),
}));

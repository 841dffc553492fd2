// Events that reach beyond the game: sharing it, and the support's contact.
import { SHARE_REWARD } from '../../src/rules/gifts';
import { CONTACTS } from '../tables/customer';
import { MONEY } from '../world/money';
import { oneGift } from './ladders';
import { columns, eventRows, numberedRows, type Pay, type RowOf } from './rows';

const row = (id: number, reward_type: number, condParam: number, goods: Pay) => ({ id, reward_type, condParam, ...columns(goods) });

export const sendWord = eventRows(() => ({
  cases: numberedRows([
    row(1, SHARE_REWARD.FIRST, 1, [[MONEY.INGOTS, 2]]),
    ...[5, 15, 30].map((times, i) => row(i + 2, SHARE_REWARD.TOTAL, times, [[MONEY.INGOTS, 10]])),
  ]),
  extra: { 1: { daily_number: 1 } },
}));
export type ShareRow = RowOf<typeof sendWord>;

export const bringAFriend = eventRows(() => ({
  cases: numberedRows([1, 3, 5].map((friends, i) => row(i + 1, i ? SHARE_REWARD.TOTAL : SHARE_REWARD.FIRST, friends, [[MONEY.CARDS, 20]]))),
}));

export const forShortcut = oneGift(() => [[MONEY.INGOTS, 10]]);
export const teaHouse = oneGift(() => [[MONEY.CARDS, 2]]);

/** The page with the support's contact. It is shown from a total spending of 0, so to everybody. */
export const askTheClerk = eventRows(() => ({
  cases: {
    1: {
      cond1: 1,
      condParam1: 0,
      change_desc: ['账目不对，或是有话要说，尽管来找掌柜。', "If a sum is wrong, or there's something on your mind, ask the clerk."],
    },
  },
  extra: Object.fromEntries(CONTACTS.map(contact => [contact.ID, contact])),
}));

// Helpers for writing the rows of an event. Each family of events has a file beside this one.
import { dayCoins } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { MONEY } from '../world/money';

export const FAIR_TICKET = 45007;

export type Pay = readonly (readonly [id: number, count: number])[];

/** Something that an event sells for money; the client finds it in the table giftPack. */
export interface Pack {
  /** 100 × the event's id + n. */
  id: number;
  name: Text;
  /** In yuan: one of the prices that the table topup has for packs. */
  price: number;
  goods: Pay;
  /** Its quality. */
  type?: number;
  /** Seconds for which the pack is on offer. */
  stayTimes?: number;
  icon?: string;
  freeNum?: number;
}

/** All that configures an event. Numbers stay numbers: the client takes digits in a string for the id of a text. A Text may stand anywhere. */
export interface Rows {
  /** Rows by their number, or named settings as { value }. */
  cases: Record<string, object>;
  /** More rows. Their texts arrive as ids, which screens resolve with getConfigTextByID. */
  extra?: Record<string, object>;
  packs?: readonly Pack[];
}

/** The rows for a player of this level, in a run that began at this time. */
export type RowsAt<R extends Rows> = (level: number, from: number) => R;
export const allRows: RowsAt<Rows>[] = [];
/** Declares the rows of an event, so that the build finds their texts. Those must be the same at every level. */
export function eventRows<R extends Rows>(rows: RowsAt<R>): RowsAt<R> {
  allRows.push(rows);
  return rows;
}

/** A share is 1 % of what a day brings of one good at this level. */
const SHARE = {
  coins: (level: number) => [MONEY.COINS, dayCoins(level) / 100],
  cards: () => [MONEY.CARDS, 11],
  ingots: () => [MONEY.INGOTS, 3.5],
  whetstones: (level: number) => [MONEY.WHETSTONES, 30 + 0.7 * level],
} satisfies Record<string, (level: number) => [id: number, count: number]>;

/** Goods by shares, in round numbers that never exceed them: shares(40, { coins: 2, cards: 1 }). */
export const shares = (level: number, wanted: Partial<Record<keyof typeof SHARE, number>>): Pay =>
  Object.entries(wanted).map(([good, count]) => {
    const [id, one] = SHARE[good as keyof typeof SHARE](level);
    return [id, roundDown(one * count)];
  });

/** Rounds down to two significant digits. */
function roundDown(count: number): number {
  const step = 10 ** Math.max(0, Math.floor(Math.log10(count)) - 1);
  return step * Math.floor(count / step);
}

/** Goods as the numbered columns of a row: rewardid1, reward_number1, rewardid2 … */
export const columns = (goods: Pay, id = 'rewardid', count = 'reward_number'): Record<string, number> =>
  Object.fromEntries(
    goods.flatMap(([objectID, objectCount], i) => [
      [`${id}${i + 1}`, objectID],
      [`${count}${i + 1}`, objectCount],
    ]),
  );

/** Rows by their place from 1 on, which also stands in their number_1. */
export const numberedRows = <R extends object>(rows: readonly R[]): Record<string, R & { number_1: number }> =>
  Object.fromEntries(rows.map((row, i) => [i + 1, { number_1: i + 1, ...row }]));

/** A local time as 20260131235959. */
export function digits(time: number): string {
  const date = new Date(time * 1000);
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes(), date.getSeconds()];
  return parts.map(part => String(part).padStart(2, '0')).join('');
}

/** Named settings, as events have them in place of rows. */
export const settings = <S extends object>(values: S) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { value }])) as { [K in keyof S]: { value: S[K] } };

const isText = (value: unknown): value is Text => Array.isArray(value) && value.length === 2 && value.every(part => typeof part === 'string');

/** A copy of a value with every Text in it replaced. */
export function mapTexts(value: unknown, exchange: (text: Text) => unknown): unknown {
  if (isText(value)) return exchange(value);
  if (Array.isArray(value)) return value.map(item => mapTexts(item, exchange));
  if (typeof value !== 'object' || !value) return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, mapTexts(field, exchange)]));
}

/** A row as the client has it: its texts have become words. */
export type RowOf<F extends RowsAt<Rows>, K extends 'cases' | 'extra' = 'cases'> = Worded<ValueOf<NonNullable<ReturnType<F>[K]>>>;
type ValueOf<T> = T[keyof T];
type Worded<R> = { [C in keyof R]: R[C] extends Text ? string : R[C] };

/** The columns of a row that everybody sees, whatever his level and prestige. */
export const FOR_ALL = { vipLevel: 0, userLv: 0 };

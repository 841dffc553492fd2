// Gifts for coming: the daily check-in, and the first seven login days.
import { SIGN_CYCLE } from '../../src/rules/gifts';
import { range } from '../world/words';
import { columns, eventRows, numberedRows, type RowOf, shares } from './rows';

const IN_TURN = ['cards', 'coins', 'whetstones', 'ingots'];

/** The daily check-in. Every cycle has the same rows. */
export const checkIn = eventRows(level => ({
  cases: numberedRows(range(SIGN_CYCLE).map(day => ({ number_days: day, Display: 1, ...columns(shares(level, { [IN_TURN[(day - 1) % 4]]: 4 })) }))),
  extra: numberedRows([7, 14, 21, 28].map(number_days => ({ number_days, ...columns(shares(level, { ingots: 4 })) }))),
}));
export type SignRow = RowOf<typeof checkIn, 'extra'>;

export const housewarming = eventRows(level => ({
  cases: numberedRows(range(7).map(day => ({ number: day, ...columns(shares(level, { [IN_TURN[(day - 1) % 3]]: 5, ingots: 3 })) }))),
}));

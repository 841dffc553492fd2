// Ladders: rows that are claimed once a counter has reached them.
import { constants } from '../../src/rules/constants';
import { range } from '../world/words';
import { columns, eventRows, FAIR_TICKET, numberedRows, shares } from './rows';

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

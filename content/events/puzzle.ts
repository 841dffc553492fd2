// Who Is It: a picture takes 25 tickets on average. It brings its hero, and what 20 tickets pay elsewhere.
import { ofEach, TICKET_PAYS } from './fair';
import { eventRows, numberedRows } from './rows';

export const PUZZLE_HEROES = [10028, 10038, 10046];

export const whoIsIt = eventRows(level => ({
  cases: numberedRows(PUZZLE_HEROES.map((petId, i) => ({ id: i + 1, petId }))),
  pay: ofEach(level, 20 * TICKET_PAYS),
}));
export type PieceRow = ReturnType<typeof whoIsIt>['cases'][string];

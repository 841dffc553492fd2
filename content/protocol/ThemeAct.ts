/*
 * Defines limited draws, theme awards and two rank lists. Both lists have the shape ThemeRank, so
 * the same code can show them, and the name of the message tells which one has come.
 */
import type { ById, Dropped, Hot } from '../records';
import { data, int, module } from '../schema';

export interface ThemeRank {
  rankType: number;
  rankArray: number[];
  hots: ById<Hot>;
  myRank: number;
  myScore: number;
}

const ThemeAct = module(
  72,
  {
    drawLimited: [int('actID'), int('ten')],
    getRank: [int('rankType')],
    getGlobalRank: [int('rankType')],
    takeThemeAward: [int('actID'), int('number_1')],
  },
  {
    onGetRank: data<ThemeRank>(),
    onGetGlobalRank: data<ThemeRank>(),
    onDrawLimited: data<Dropped>(),
    onTakeThemeAward: data<Dropped>(),
  },
);
export default ThemeAct;
declare module '../schema' {
  interface Protocol {
    ThemeAct: typeof ThemeAct;
  }
}

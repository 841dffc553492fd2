import { data, int, json, module } from '../schema';

const ThemeAct = module(
  72,
  {
    drawLimited: [int('activityId'), json<any>('mode')],
    getRank: [int('rankType')],
    getGlobalRank: [int('rankType')],
    takeThemeAward: [int('activityId'), int('awardNumber')],
  },
  {
    onGetRank: data<any>(),
    onGetGlobalRank: data<any>(),
    onDrawLimited: data<any>(),
    onTakeThemeAward: data<any>(),
  },
);
export default ThemeAct;
declare module '../schema' {
  interface Protocol {
    ThemeAct: typeof ThemeAct;
  }
}

import { data, int, json, module } from '../schema';

const ActivityDraw = module(
  4,
  {
    draw: [int('activityId'), json<any>('kind')],
    takeScoreReward: [int('activityId'), int('number1')],
    getRank: [int('activityId')],
  },
  {
    onDrawDropData: data<any>(),
    onTakeScoreReward: data<any>(),
    onGetRank: data<any>(),
  },
);
export default ActivityDraw;
declare module '../schema' {
  interface Protocol {
    ActivityDraw: typeof ActivityDraw;
  }
}

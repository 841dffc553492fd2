import { data, int, module } from '../schema';

const ActivityLuckCircleTurn = module(
  7,
  {
    queryLuck: [],
    draw: [int('type'), int('ten')],
    getRank: [int('rankType')],
    getRankAward: [],
  },
  {
    onSetTurntableConfig: data<any>(),
    onUpdateTurntableConfig: data<any>(),
    onSetTurntablePositionConfig: data<any>(),
    onUpdateTurntablePositionConfig: data<any>(),
    onQueryLuck: data<any>(),
    onDraw: data<any>(),
    onGetRank: data<any>(),
    onGetRankAward: data<any>(),
  },
);
export default ActivityLuckCircleTurn;
declare module '../schema' {
  interface Protocol {
    ActivityLuckCircleTurn: typeof ActivityLuckCircleTurn;
  }
}

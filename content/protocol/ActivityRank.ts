import { data, module } from '../schema';

const ActivityRank = module(
  10,
  {},
  {
    onGetPowerRank: data<any>(),
    onTakePowerRankAward: data<any>(),
    onGetTopupRank: data<any>(),
    onTakeTopupRankAward: data<any>(),
    onGetLevelRank: data<any>(),
    onTakeLevelRankAward: data<any>(),
  },
);
export default ActivityRank;
declare module '../schema' {
  interface Protocol {
    ActivityRank: typeof ActivityRank;
  }
}

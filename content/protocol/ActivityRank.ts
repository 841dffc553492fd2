/*
 * Declares protocol module 10, which takes no calls and has six messages, two each for the power,
 * top-up and level rankings, all typed Done.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const ActivityRank = module(
  10,
  {},
  {
    onGetPowerRank: data<Done>(),
    onTakePowerRankAward: data<Done>(),
    onGetTopupRank: data<Done>(),
    onTakeTopupRankAward: data<Done>(),
    onGetLevelRank: data<Done>(),
    onTakeLevelRankAward: data<Done>(),
  },
);
export default ActivityRank;
declare module '../schema' {
  interface Protocol {
    ActivityRank: typeof ActivityRank;
  }
}

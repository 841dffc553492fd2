// The chapters of the Trials.
import { table } from '../schema';
import { chapterRows } from '../world/trials';

/**
 * Columns with the same number belong together: needStarNum1 is the threshold for the items in
 * mapstarReward1, whose amounts stand at the same positions in rewardNum1. The cleanup rewards
 * hold one item and one amount each, hence int instead of intarray.
 */
const conditionmap = table(
  'conditionmap',
  {
    ID: 'int',
    name: 'text',
    lockStarNum: 'int',
    lockMapdataId: 'int',
    needStarNum1: 'int',
    needStarNum2: 'int',
    needStarNum3: 'int',
    mapstarReward1: 'intarray',
    mapstarReward2: 'intarray',
    mapstarReward3: 'intarray',
    rewardNum1: 'intarray',
    rewardNum2: 'intarray',
    rewardNum3: 'intarray',
    cleanupReward1: 'int',
    cleanupReward2: 'int',
    cleanupReward3: 'int',
    cleanupReward4: 'int',
    cleanupRewardNum1: 'int',
    cleanupRewardNum2: 'int',
    cleanupRewardNum3: 'int',
    cleanupRewardNum4: 'int',
  },
  chapterRows,
);
export default conditionmap;
declare module '../schema' {
  interface Tables {
    conditionmap: typeof conditionmap;
  }
}

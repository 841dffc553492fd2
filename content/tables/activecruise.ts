// The chapters of the Patrol.
import { table } from '../schema';
import { patrolRows } from '../world/patrol';

/**
 * Declares the columns for the Patrol's chapters and fills them with patrolRows, so values are
 * changed in world/patrol and only the shape here. Id stands first because the first column is the
 * key. The declaration at the end makes the table known to Row.
 */
const activecruise = table(
  'activecruise',
  {
    Id: 'int',
    name: 'text',
    bossRes: 'int',
    monsterId1: 'int',
    monsterId2: 'int',
    monsterId3: 'int',
    monsterId4: 'int',
    monsterId5: 'int',
    monsterId6: 'int',
    rareReward1: 'int',
    rareReward2: 'int',
    rareReward3: 'int',
    rareReward4: 'int',
    itemNum1: 'int',
    itemNum2: 'int',
    itemNum3: 'int',
    itemNum4: 'int',
    rewardId: 'int',
    percentNum: 'int',
    bossRewardId1: 'int',
    bossRewardId2: 'int',
    bossRewardId3: 'int',
    bossRewardId4: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    rewardNum4: 'int',
    battleRes: 'int',
  },
  patrolRows,
);
export default activecruise;
declare module '../schema' {
  interface Tables {
    activecruise: typeof activecruise;
  }
}

// The stages of the Trials.
import { table } from '../schema';
import { trialRows } from '../world/trials';

/**
 * The numbers 1 to 3 tie a star's columns together: starCondition1, param1, desc1, starReward1 and
 * rewardNum1 describe the first star, so a condition moves only with its whole set. The params are
 * arrays because one condition can take several values. A new column needs its type here and its
 * value in trialRows.
 */
const conditionmapdata = table(
  'conditionmapdata',
  {
    ID: 'int',
    mapNum: 'int',
    sceneNum: 'int',
    petID: 'int',
    starCondition1: 'int',
    starCondition2: 'int',
    starCondition3: 'int',
    param1: 'intarray',
    param2: 'intarray',
    param3: 'intarray',
    desc1: 'text',
    desc2: 'text',
    desc3: 'text',
    starReward1: 'int',
    starReward2: 'int',
    starReward3: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    monstercount: 'int',
    team1: 'int',
    team2: 'int',
    team3: 'int',
    monster1: 'int',
    monster2: 'int',
    monster3: 'int',
    monster4: 'int',
    monster5: 'int',
    monster6: 'int',
    station1: 'int',
    station2: 'int',
    station3: 'int',
    station4: 'int',
    station5: 'int',
    station6: 'int',
  },
  trialRows,
);
export default conditionmapdata;
declare module '../schema' {
  interface Tables {
    conditionmapdata: typeof conditionmapdata;
  }
}

// The floors of the four towers.
import { table } from '../schema';
import { floorRows } from '../world/towers';

/**
 * The rows arrive finished from floorRows, so floors are changed in ../world/towers and this table
 * only says which columns they may fill and of which type. A cell under a new name there needs its
 * column here too.
 */
const towerchallenge = table(
  'towerchallenge',
  {
    id: 'int',
    floor: 'int',
    towerType: 'int',
    monstercount: 'int',
    team1: 'int',
    team2: 'int',
    team3: 'int',
    monsterID: 'int',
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
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
    cleanReward1: 'int',
    cleanReward2: 'int',
    cleanReward3: 'int',
    cleanReward4: 'int',
    cleanNum1: 'int',
    cleanNum2: 'int',
    cleanNum3: 'int',
    cleanNum4: 'int',
    specialReward1: 'int',
    specialReward2: 'int',
    specialReward3: 'int',
    specialReward4: 'int',
    specialNum1: 'int',
    specialNum2: 'int',
    specialNum3: 'int',
    specialNum4: 'int',
  },
  floorRows,
);
export default towerchallenge;
/**
 * This block only merges a key into the Tables interface and vanishes when compiled. Its typeof
 * follows the columns above, so they needn't be repeated.
 */
declare module '../schema' {
  interface Tables {
    towerchallenge: typeof towerchallenge;
  }
}

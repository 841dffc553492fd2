// The Homestead: a row for each level of each building.
import { buildingRowId } from '../../src/rules/homestead';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { table } from '../schema';
import { HOMESTEAD } from '../world/homestead';
import { minutes } from '../world/teams';
import { range } from '../world/words';

const LEVELS = 5;
const PLAYER_LEVELS_APART = 20;
const UPGRADE_MINUTES = 120;
const CYCLE = 8 * 3600;

// Each level adds a tenth, rounded up, so that none adds nothing. Unlocking is free.
const rows = HOMESTEAD.flatMap(({ name, opens, item, amount }, i) =>
  range(LEVELS, 0).map(steps => {
    const lockLv = Math.min(TOP_LEVEL, opens + PLAYER_LEVELS_APART * steps);
    const first = typeof amount === 'number' ? amount : amount(lockLv);
    const [costItem, costNum] = minutes(steps && UPGRADE_MINUTES, lockLv);
    return {
      id: buildingRowId(i + 1, steps + 1),
      territoryNum: i + 1,
      name,
      lockLv,
      rewardItem: item,
      rewardNum: first + steps * Math.ceil(first / 10),
      costItem,
      costNum,
      costTime: CYCLE,
    };
  }),
);

const territory = table(
  'territory',
  {
    id: 'int',
    territoryNum: 'int',
    name: 'text',
    lockLv: 'int',
    rewardItem: 'int',
    rewardNum: 'int',
    costItem: 'int',
    costNum: 'int',
    costTime: 'int',
  },
  rows,
);
export default territory;
declare module '../schema' {
  interface Tables {
    territory: typeof territory;
  }
}

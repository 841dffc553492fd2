// The Homestead: a row for each level of each building.
import { buildingRowId } from '../../src/rules/homestead';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { HOUR } from '../../src/rules/time';
import { table } from '../schema';
import { HOMESTEAD } from '../world/homestead';
import { minutes } from '../world/teams';
import { range } from '../world/words';

const MOST_LEVELS = 5;
const PLAYER_LEVELS_APART = 20;
const UPGRADE_MINUTES = 120;
export const CYCLE = 8 * HOUR;

/** A building's levels. Each adds a tenth of the first yield; a step that rounding leaves without gain is skipped, so that no upgrade is useless. */
function levelsOf({ opens, amount }: (typeof HOMESTEAD)[number]) {
  const steps = range(MOST_LEVELS, 0).map(step => {
    const lockLv = Math.min(TOP_LEVEL, opens + PLAYER_LEVELS_APART * step);
    const first = typeof amount === 'number' ? amount : amount(lockLv);
    return { lockLv, rewardNum: Math.ceil((first * (10 + step)) / 10) };
  });
  return steps.filter(({ rewardNum }, step) => rewardNum !== steps[step - 1]?.rewardNum);
}

const rows = HOMESTEAD.flatMap((building, i) =>
  levelsOf(building).map((level, upgrades) => {
    // unlocking is free
    const [costItem, costNum] = minutes(upgrades && UPGRADE_MINUTES, level.lockLv);
    const { name, item } = building;
    return { id: buildingRowId(i + 1, upgrades + 1), territoryNum: i + 1, name, ...level, rewardItem: item, costItem, costNum, costTime: CYCLE };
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

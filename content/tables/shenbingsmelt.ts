// Ores: how long they melt, which wedge cracks them, and what may come out. The odds stand in world/mine.ts.
import { constants } from '../../src/rules/constants';
import { table } from '../schema';
import { ORES, STONE_POUCH, WEAPON_CRATE } from '../world/mine';
import { IRON_BAR } from '../world/weapons';

const shenbingsmelt = table(
  'shenbingsmelt',
  {
    costId: 'int',
    id: 'int',
    name: 'text',
    showItem1: 'int',
    showItem2: 'int',
    showItem3: 'int',
    showItem4: 'int',
    costTime: 'int',
    costItem: 'int',
    costItemNum: 'int',
  },
  ORES.map(({ id, quality, name, seconds, wedge, bars }) => ({
    costId: id,
    id: quality,
    name,
    costTime: seconds,
    costItem: wedge,
    costItemNum: 1,
    ...(bars ? { showItem1: constants.ITEM_GOLD, showItem2: IRON_BAR, showItem3: WEAPON_CRATE, showItem4: STONE_POUCH } : { showItem1: WEAPON_CRATE }),
  })),
);
export default shenbingsmelt;
declare module '../schema' {
  interface Tables {
    shenbingsmelt: typeof shenbingsmelt;
  }
}

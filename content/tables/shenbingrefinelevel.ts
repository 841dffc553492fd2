// Breakthroughs of weapons: each costs and gives about as much as the level before it.
import { AttrIDEnum } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { LEVELS_A_BREAK } from '../../src/rules/weapons';
import { table } from '../schema';
import { IRON_BAR, weapons } from '../world/weapons';
import { range } from '../world/words';

const { rows, cost } = GROWTH.weapons;

/**
 * Level 0 is a weapon without a breakthrough: it costs 0 and may rise to LEVELS_A_BREAK.
 * Breakthrough 1 then costs as much as weapon level LEVELS_A_BREAK, the last one below it.
 * Neighbouring rows differ by 900 HP and 36 Attack, close to the 880.4 and 35.22 that one level
 * adds in shenbing.ts. GROWTH.weapons.rows should be a multiple of LEVELS_A_BREAK, so that the
 * range gets a whole number.
 */
const shenbingrefinelevel = table(
  'shenbingrefinelevel',
  {
    id: 'int',
    shenbingId: 'int',
    level: 'int',
    maxEnhanceLevel: 'int',
    costItem1: 'int',
    costNum1: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
  },
  weapons.flatMap(({ id }) =>
    range(rows / LEVELS_A_BREAK, 0).map(level => ({
      id: 100 * id + level,
      shenbingId: id,
      level,
      maxEnhanceLevel: LEVELS_A_BREAK * (level + 1),
      costItem1: IRON_BAR,
      costNum1: level && Math.round(cost(LEVELS_A_BREAK * level)),
      effectType1: AttrIDEnum.HP,
      effectValue1: 900 * level,
      effectType2: AttrIDEnum.ATK,
      effectValue2: 36 * level,
    })),
  ),
);
export default shenbingrefinelevel;
declare module '../schema' {
  interface Tables {
    shenbingrefinelevel: typeof shenbingrefinelevel;
  }
}

// What each level of a weapon costs.
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { IRON_BAR } from '../world/weapons';
import { range } from '../world/words';

/**
 * Levels run from 1 to GROWTH.weapons.rows. The cost is rounded because the column is an int.
 * Breakthroughs in shenbingrefinelevel.ts take their cost from the same curve, so changing it
 * moves both.
 */
const shenbinglevel = table(
  'shenbinglevel',
  {
    id: 'int',
    costItem1: 'int',
    costNum1: 'int',
  },
  range(GROWTH.weapons.rows).map(id => ({ id, costItem1: IRON_BAR, costNum1: Math.round(GROWTH.weapons.cost(id)) })),
);
export default shenbinglevel;
declare module '../schema' {
  interface Tables {
    shenbinglevel: typeof shenbinglevel;
  }
}

// Grades of keepsakes, the same for every hero.
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { range } from '../world/words';

/**
 * The item is the same at each grade and only its count follows GROWTH.keepsakes.cost, so a
 * steeper or flatter curve is made there; the second and third cost columns stay unset.
 */
const OLD_THREAD = 40582;

const specialequiplevel = table(
  'specialequiplevel',
  {
    lv: 'int',
    costItem1: 'int',
    costItem2: 'int',
    costItem3: 'int',
    costNum1: 'int',
    costNum2: 'int',
    costNum3: 'int',
  },
  range(100).map(lv => ({ lv, costItem1: OLD_THREAD, costNum1: GROWTH.keepsakes.cost(lv) })),
);
export default specialequiplevel;
declare module '../schema' {
  interface Tables {
    specialequiplevel: typeof specialequiplevel;
  }
}

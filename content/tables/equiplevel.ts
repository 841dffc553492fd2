// What it costs to enhance the four pieces of a place to a level.
import { GEAR_KINDS } from '../../src/rules/gear';
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { range } from '../world/words';

const WHETSTONE = 40571;

const equiplevel = table(
  'equiplevel',
  {
    id: 'int',
    useItem: 'int',
    itemNum: 'int',
    useGold: 'int',
  },
  range(GROWTH.enhance.rows).map(id => ({
    id,
    useItem: WHETSTONE,
    itemNum: GEAR_KINDS * Math.round(GROWTH.enhance.cost(id)),
    useGold: GEAR_KINDS * Math.round(GROWTH.enhance.coins(id)),
  })),
);
export default equiplevel;
declare module '../schema' {
  interface Tables {
    equiplevel: typeof equiplevel;
  }
}

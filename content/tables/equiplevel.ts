// What it costs to enhance a piece of gear to a level.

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
    itemNum: Math.round(GROWTH.enhance.cost(id)),
    useGold: Math.round(GROWTH.enhance.coins(id)),
  })),
);
export default equiplevel;
declare module '../schema' {
  interface Tables {
    equiplevel: typeof equiplevel;
  }
}

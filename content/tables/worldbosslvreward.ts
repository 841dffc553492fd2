// What a fight in the Kunlun Realm pays.
import { table } from '../schema';
import { fightPayRows } from '../world/kunlun';

/**
 * Ties the rows built in the world module to their columns: a span from lvMin to lvMax and four
 * numbered pairs of reward and num. The value itself adds no rows.
 */
const worldbosslvreward = table(
  'worldbosslvreward',
  {
    id: 'int',
    lvMin: 'int',
    lvMax: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  fightPayRows,
);
export default worldbosslvreward;
declare module '../schema' {
  interface Tables {
    worldbosslvreward: typeof worldbosslvreward;
  }
}

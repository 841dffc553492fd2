// What the ranks of the Kunlun Realm pay each night.
import { table } from '../schema';
import { rankPayRows } from '../world/kunlun';

/**
 * Gives the rows from rankPayRows their columns. Unlike worldbosslvreward, each row also has a
 * type next to its span, so a span of ranks alone need not identify a row.
 */
const worldbossrankreward = table(
  'worldbossrankreward',
  {
    id: 'int',
    type: 'int',
    rankMin: 'int',
    rankMax: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  rankPayRows,
);
export default worldbossrankreward;
declare module '../schema' {
  interface Tables {
    worldbossrankreward: typeof worldbossrankreward;
  }
}

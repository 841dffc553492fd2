// How monsters grow during a Night Run: from which share of its time on, and to what share of their strength. All in ten-thousandths.
import { table } from '../schema';

const gatherfighttime = table(
  'gatherfighttime',
  {
    ID: 'int',
    time: 'int',
    monsyerHp: 'int',
    monsterAttack: 'int',
    monsterDef: 'int',
  },
  [0, 1, 2, 3, 4, 5, 6].map(i => ({ ID: i + 1, time: 1500 * i, monsyerHp: 10000 + 2000 * i, monsterAttack: 10000 + 2000 * i, monsterDef: 10000 })),
);
export default gatherfighttime;
declare module '../schema' {
  interface Tables {
    gatherfighttime: typeof gatherfighttime;
  }
}

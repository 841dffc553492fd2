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
  [],
);
export default gatherfighttime;
declare module '../schema' {
  interface Tables {
    gatherfighttime: typeof gatherfighttime;
  }
}

import { table } from '../schema';

const patamapdata = table(
  'patamapdata',
  {
    id: 'int',
    mapNumber: 'int',
    sceneNumber: 'int',
    needLevel: 'int',
    monsterID1: 'int',
    monsterPower1: 'int',
    monsterID2: 'intarray',
    monsterPower2: 'intarray',
    monsterID3: 'intarray',
    monsterpower3: 'intarray',
  },
  [],
);
export default patamapdata;
declare module '../schema' {
  interface Tables {
    patamapdata: typeof patamapdata;
  }
}

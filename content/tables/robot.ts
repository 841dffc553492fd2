import { table } from '../schema';

const robot = table(
  'robot',
  {
    ID: 'int',
    name: 'text',
    level: 'int',
    face: 'int',
    fight: 'number',
    station1: 'int',
    station2: 'int',
    station3: 'int',
    station4: 'int',
    station5: 'int',
    station6: 'int',
    station7: 'int',
    station8: 'int',
    station9: 'int',
    petLevel: 'intarray',
    equip: 'intarray',
    equipLevel: 'intarray',
    holy: 'intarray',
    holylevel: 'intarray',
    monsterIdTop: 'intarray',
    monsterIdBottom: 'intarray',
    monsterDetailBottomRate: 'int',
    rank: 'int',
    standbyList: 'int',
  },
  [],
);
export default robot;
declare module '../schema' {
  interface Tables {
    robot: typeof robot;
  }
}

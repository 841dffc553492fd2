// Robots: the computer-made first opponents of the Arena.
import { table } from '../schema';
import { robots } from '../world/robots';

/**
 * The rows come complete from world/robots.ts, so a new column has to be filled there and declared
 * here. Among the single numbers only fight is a 'number'; the others are 'int', and gear and Chi
 * come as arrays of them.
 */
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
  robots,
);
export default robot;
declare module '../schema' {
  interface Tables {
    robot: typeof robot;
  }
}

// The scenes of Storeys: hero (1), chests (2) and foes (3), each with its power.
import { STOREYS } from '../../src/rules/storeys';
import { table } from '../schema';
import { STOREYS_HERO, storeysScenes } from '../world/storeys';

/**
 * The place in storeysScenes sets all three numbers: with 5 scenes to a map, index 7 would give id
 * 8, map 2, scene 3. A scene put in the middle renumbers those after it. monsterID3 and
 * monsterpower3 belong together by position, so both must keep the order of foes.
 */
const rows = storeysScenes.map(({ level, hero, chests, foes }, i) => ({
  id: i + 1,
  mapNumber: Math.floor(i / STOREYS.scenes) + 1,
  sceneNumber: (i % STOREYS.scenes) + 1,
  needLevel: level,
  monsterID1: STOREYS_HERO,
  monsterPower1: hero,
  monsterID2: chests.map((_, floor) => floor + 1),
  monsterPower2: [...chests],
  monsterID3: foes.map(([foe]) => foe),
  monsterpower3: foes.map(([, power]) => power),
}));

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
  rows,
);
export default patamapdata;
declare module '../schema' {
  interface Tables {
    patamapdata: typeof patamapdata;
  }
}

// Who and what stands in the towers of Storeys.
import { table } from '../schema';
import { STOREYS_CHESTS, STOREYS_HERO, storeysScenes } from '../world/storeys';

const [IN_A_ROOM, ON_THE_ROOF] = [0.48, 0.56];
const figure = (id: number, scalePet: number) => ({ id, spineCode: `pet_${id}`, scalePet });

/**
 * Chests get ids from 1 up, the numbers that monsterID2 in patamapdata gives them by floor. The
 * last foe of each scene stands on the roof: of four foes, indexes 0 to 2 get scale 0.48 and index
 * 3 gets 0.56. A lone foe is on the roof, too.
 */
const rows = [
  ...STOREYS_CHESTS.map((material, i) => ({ id: i + 1, code: `item_storeys_${material}` })),
  { ...figure(STOREYS_HERO, IN_A_ROOM), upgradeEftRes: 'ui_soul', processEftRes: 'eft_storeys_cut' },
  ...storeysScenes.flatMap(({ foes }) => foes.map(([id], floor) => figure(id, floor < foes.length - 1 ? IN_A_ROOM : ON_THE_ROOF))),
];

const patamonster = table(
  'patamonster',
  {
    id: 'int',
    spineCode: 'string',
    scalePet: 'number',
    actName: 'string',
    code: 'string',
    upgradeEftRes: 'string',
    processEftRes: 'string',
  },
  rows,
);
export default patamonster;
declare module '../schema' {
  interface Tables {
    patamonster: typeof patamonster;
  }
}

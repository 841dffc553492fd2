// Where Patron Gifts (adverts) are offered. The id is that of table adreward.
import { table } from '../schema';

/**
 * Lists the places by hand, in the order that sort gives them, which is independent of the ID.
 * wayNum must be a row of obtainway, which the reference test checks, and two places may share
 * one, as 16 and 17 do with 33. A new place needs a row with the same ID in adreward.
 */
const adentrance = table(
  'adentrance',
  {
    ID: 'int',
    desc: 'text',
    wayNum: 'int',
    sort: 'int',
  },
  [
    { ID: 5, sort: 1, desc: ['擂台', 'Arena'], wayNum: 19 },
    { ID: 13, sort: 2, desc: ['望灯塔', 'Lamp Tower'], wayNum: 7 },
    { ID: 3, sort: 3, desc: ['金矿', 'Gold Mine'], wayNum: 82 },
    { ID: 15, sort: 4, desc: ['田庄', 'Homestead'], wayNum: 51 },
    { ID: 16, sort: 5, desc: ['真气合成', 'Merge Chi'], wayNum: 33 },
    { ID: 17, sort: 6, desc: ['真气寻珍', 'Chi Draw'], wayNum: 33 },
    { ID: 10, sort: 7, desc: ['昆仑秘境', 'Kunlun Realm'], wayNum: 54 },
    { ID: 6, sort: 8, desc: ['破阵赛', 'Gauntlet'], wayNum: 77 },
    { ID: 7, sort: 9, desc: ['群英会', 'Grand Meet'], wayNum: 70 },
    { ID: 11, sort: 10, desc: ['五峰', 'Five Peaks'], wayNum: 73 },
    { ID: 18, sort: 11, desc: ['法宝寻珍', 'Treasure Draw'], wayNum: 71 },
    { ID: 12, sort: 12, desc: ['试炼场', 'Trials'], wayNum: 74 },
  ],
);
export default adentrance;
declare module '../schema' {
  interface Tables {
    adentrance: typeof adentrance;
  }
}

// Heroes of one camp strengthen each other. The last halo that fits counts.
import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';

/**
 * The order is part of the rule: a stronger halo has to stand after the weaker ones it includes.
 * Six of one camp also satisfy 101, but get 1000 from 104 instead of 500. In camps, the sizes run
 * from the largest down, and 0 asks for no further camp.
 */
const HALOS = [
  { ID: 101, camps: [4, 0, 0], by: 500, desc: ['任一阵营4名', 'Four of one camp'] },
  { ID: 102, camps: [2, 2, 2], by: 750, desc: ['三个阵营各2名', 'Two each from three camps'] },
  { ID: 103, camps: [3, 3, 0], by: 750, desc: ['两个阵营各3名', 'Three each from two camps'] },
  { ID: 104, camps: [6, 0, 0], by: 1000, desc: ['任一阵营6名', 'Six of one camp'] },
] as const;
/**
 * One amount feeds both effects, so a halo raises Attack and HP by the same rate.
 */
const rows = HALOS.map(({ ID, camps, by, desc }) => ({
  ID,
  type: 1,
  condParam1: camps[0],
  condParam2: camps[1],
  condParam3: camps[2],
  effectType1: AttrIDEnum.ATKPER,
  effectNum1: by,
  effectType2: AttrIDEnum.HPPER,
  effectNum2: by,
  desc,
}));

const battlegroup = table(
  'battlegroup',
  {
    ID: 'int',
    type: 'int',
    condParam1: 'int',
    condParam2: 'int',
    condParam3: 'int',
    effectType1: 'int',
    effectNum1: 'number',
    effectType2: 'int',
    effectNum2: 'number',
    desc: 'text',
  },
  rows,
);
export default battlegroup;
declare module '../schema' {
  interface Tables {
    battlegroup: typeof battlegroup;
  }
}

// What a bond gives, in 1/10000, by the lowest quality of those who share it.
import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';

const { ATKPER, HPPER, DEFPER, ADDHURT, SUBHURT } = AttrIDEnum;
/**
 * The ids follow the order of this list, and petdestiny refers to them by number, so a new type
 * belongs at the end. All five share the same scale: value3, at 100, is 1%, and value8, at 500, is
 * 5%.
 */
const rows = [ATKPER, HPPER, DEFPER, ADDHURT, SUBHURT].map((type, i) => ({
  id: i + 1,
  type,
  value1: 50,
  value2: 50,
  value3: 100,
  value4: 150,
  value5: 200,
  value6: 300,
  value7: 400,
  value8: 500,
}));

const petdestinyeffect = table(
  'petdestinyeffect',
  {
    id: 'int',
    type: 'int',
    value1: 'int',
    value2: 'int',
    value3: 'int',
    value4: 'int',
    value5: 'int',
    value6: 'int',
    value7: 'int',
    value8: 'int',
  },
  rows,
);
export default petdestinyeffect;
declare module '../schema' {
  interface Tables {
    petdestinyeffect: typeof petdestinyeffect;
  }
}

import { table } from '../schema';

const xinfalevel = table(
  'xinfalevel',
  {
    id: 'int',
    point: 'int',
    lv: 'int',
    isGrade: 'int',
    costXinfaQuality: 'int',
    costXinfaNum: 'int',
    effectType: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    costItem1: 'int',
    costNum1: 'int',
    costItem2: 'int',
    costNum2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  [],
);
export default xinfalevel;
declare module '../schema' {
  interface Tables {
    xinfalevel: typeof xinfalevel;
  }
}

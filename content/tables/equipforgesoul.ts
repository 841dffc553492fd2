import { table } from '../schema';

const equipforgesoul = table(
  'equipforgesoul',
  {
    id: 'int',
    equipType: 'int',
    lv: 'int',
    effectType1: 'int',
    effectVaule1: 'int',
    effectType2: 'int',
    effectVaule2: 'int',
    costItem1: 'int',
    costNum1: 'int',
    costItem2: 'int',
    costNum2: 'int',
  },
  [],
);
export default equipforgesoul;
declare module '../schema' {
  interface Tables {
    equipforgesoul: typeof equipforgesoul;
  }
}

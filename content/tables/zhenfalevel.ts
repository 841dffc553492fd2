import { table } from '../schema';

const zhenfalevel = table(
  'zhenfalevel',
  {
    id: 'int',
    zhenfaID: 'int',
    level: 'int',
    levelCostItem1: 'int',
    levelCostItem2: 'int',
    levelCostItem3: 'int',
    levelCostItem4: 'int',
    levelCostItem5: 'int',
    levelCostNum1: 'int',
    levelCostNum2: 'int',
    levelCostNum3: 'int',
    levelCostNum4: 'int',
    levelCostNum5: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
    effectTypeAll1: 'int',
    effectTypeAll2: 'int',
    effectTypeAll3: 'int',
    effectTypeAll4: 'int',
    effectTypeAll5: 'int',
    effectValueAll1: 'int',
    effectValueAll2: 'int',
    effectValueAll3: 'int',
    effectValueAll4: 'int',
    effectValueAll5: 'int',
  },
  [],
);
export default zhenfalevel;
declare module '../schema' {
  interface Tables {
    zhenfalevel: typeof zhenfalevel;
  }
}

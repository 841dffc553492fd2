import { table } from '../schema';

const zhenfastar = table(
  'zhenfastar',
  {
    id: 'int',
    zhenfaID: 'int',
    star: 'int',
    starCostItem: 'int',
    starCostNum: 'int',
    starEffectType1: 'int',
    starEffectType2: 'int',
    starEffectType3: 'int',
    starEffectType4: 'int',
    starEffectType5: 'int',
    starEffectValue1: 'int',
    starEffectValue2: 'int',
    starEffectValue3: 'int',
    starEffectValue4: 'int',
    starEffectValue5: 'int',
  },
  [],
);
export default zhenfastar;
declare module '../schema' {
  interface Tables {
    zhenfastar: typeof zhenfastar;
  }
}

import { table } from '../schema';

const equipstarlv = table(
  'equipstarlv',
  {
    ID: 'int',
    starCostType1: 'int',
    starCostType2: 'int',
    starCostType3: 'int',
    starCostType4: 'int',
    starCostNum1: 'int',
    starCostNum2: 'int',
    starCostNum3: 'int',
    starCostNum4: 'int',
    starEffectType11: 'int',
    starEffectType12: 'int',
    starEffectType21: 'int',
    starEffectType22: 'int',
    starEffectType31: 'int',
    starEffectType32: 'int',
    starEffectType41: 'int',
    starEffectType42: 'int',
    starEffectNum11: 'int',
    starEffectNum12: 'int',
    starEffectNum21: 'int',
    starEffectNum22: 'int',
    starEffectNum31: 'int',
    starEffectNum32: 'int',
    starEffectNum41: 'int',
    starEffectNum42: 'int',
  },
  [],
);
export default equipstarlv;
declare module '../schema' {
  interface Tables {
    equipstarlv: typeof equipstarlv;
  }
}

import { table } from '../schema';

const equip = table(
  'equip',
  {
    ID: 'int',
    quality: 'int',
    code: 'string',
    name: 'text',
    instruction: 'text',
    type: 'int',
    effectType1: 'int',
    effectValue1: 'int',
    effectGrow1: 'int',
    qualityNum: 'int',
    qualityCostType1: 'int',
    qualityCostType2: 'int',
    qualityCostType3: 'int',
    qualityCostType4: 'int',
    qualityCostNum1: 'int',
    qualityCostNum2: 'int',
    qualityCostNum3: 'int',
    qualityCostNum4: 'int',
    qualityEffectType1: 'int',
    qualityEffectNum1: 'int',
    qualityEffectType2: 'int',
    qualityEffectNum2: 'int',
    sellGold: 'int',
  },
  [],
);
export default equip;
declare module '../schema' {
  interface Tables {
    equip: typeof equip;
  }
}

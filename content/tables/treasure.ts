import { table } from '../schema';

const treasure = table(
  'treasure',
  {
    ID: 'int',
    obtainWay: 'intarray',
    name: 'text',
    desc: 'text',
    code: 'string',
    quality: 'int',
    baseEffect1: 'int',
    baseEffect2: 'int',
    baseValue1: 'int',
    baseValue2: 'int',
    baseStarGrow1: 'int',
    baseStarGrow2: 'int',
    petOnly: 'int',
    onlyEffect1: 'int',
    onlyEffect2: 'int',
    onlyValue1: 'int',
    onlyValue2: 'int',
    onlyStarGrow1: 'int',
    onlyStarGrow2: 'int',
    suitId: 'int',
    chipId: 'int',
    compoundNum: 'int',
    starCostChipNum1: 'int',
    starCostChipNum2: 'int',
    starCostChipNum3: 'int',
    starCostChipNum4: 'int',
    starCostChipNum5: 'int',
    starCostGoldNum1: 'int',
    starCostGoldNum2: 'int',
    starCostGoldNum3: 'int',
    starCostGoldNum4: 'int',
    starCostGoldNum5: 'int',
    toChipNum: 'int',
    toMoneyNum: 'int',
  },
  [],
);
export default treasure;
declare module '../schema' {
  interface Tables {
    treasure: typeof treasure;
  }
}

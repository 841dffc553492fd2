import { table } from '../schema';

const vipreward = table(
  'vipreward',
  {
    id: 'int',
    vipLv: 'int',
    packPrice: 'int',
    packRealPrice: 'int',
    reward1: 'int',
    reward2: 'int',
    num1: 'int',
    num2: 'int',
    packReward1: 'int',
    packReward2: 'int',
    packReward3: 'int',
    packReward4: 'int',
    packReward5: 'int',
    packNum1: 'int',
    packNum2: 'int',
    packNum3: 'int',
    packNum4: 'int',
    packNum5: 'int',
  },
  [],
);
export default vipreward;
declare module '../schema' {
  interface Tables {
    vipreward: typeof vipreward;
  }
}

import { table } from '../schema';

const tanbaowei = table(
  'tanbaowei',
  {
    id: 'int',
    special: 'int',
    xiayiReward: 'int',
    rewardId1: 'int',
    rewardNum1: 'int',
    rewardId2: 'int',
    rewardNum2: 'int',
    rewardId3: 'int',
    rewardNum3: 'int',
    rewardId4: 'int',
    rewardNum4: 'int',
  },
  [],
);
export default tanbaowei;
declare module '../schema' {
  interface Tables {
    tanbaowei: typeof tanbaowei;
  }
}

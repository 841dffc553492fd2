import { table } from '../schema';

const shenbingsmelt = table(
  'shenbingsmelt',
  {
    costId: 'int',
    id: 'int',
    name: 'text',
    showItem1: 'int',
    showItem2: 'int',
    showItem3: 'int',
    showItem4: 'int',
    costTime: 'int',
    costItem: 'int',
    costItemNum: 'int',
    firstRewardId1: 'int',
    firstRewardId2: 'int',
    firstRewardId3: 'int',
    firstRewardId4: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    interfereNum1: 'int',
    interfereNum2: 'int',
    interfereNum3: 'int',
    interfereReward11: 'int',
    interfereReward12: 'int',
    interfereReward13: 'int',
    interfereReward14: 'int',
    interfereReward21: 'int',
    interfereReward22: 'int',
    interfereReward23: 'int',
    interfereReward24: 'int',
    interfereReward31: 'int',
    interfereReward32: 'int',
    interfereReward33: 'int',
    interfereReward34: 'int',
  },
  [],
);
export default shenbingsmelt;
declare module '../schema' {
  interface Tables {
    shenbingsmelt: typeof shenbingsmelt;
  }
}

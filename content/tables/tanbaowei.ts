// The points on which treasures are dug, with what each period there yields. The middle one of each page is prime and yields double.
import { POINTS_A_PAGE, slotsOfLevel } from '../../src/rules/hunt';
import { table } from '../schema';
import { MONEY } from '../world/money';

const rows = [1, 2, 3, 4, 5, 6].flatMap(level =>
  slotsOfLevel(level).map((id, i) => {
    const special = Number(i % POINTS_A_PAGE === (POINTS_A_PAGE - 1) / 2);
    const times = level * (1 + special);
    return { id, special, xiayiReward: 4 * times, rewardId1: MONEY.COINS, rewardNum1: 200 * times };
  }),
);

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
  rows,
);
export default tanbaowei;
declare module '../schema' {
  interface Tables {
    tanbaowei: typeof tanbaowei;
  }
}

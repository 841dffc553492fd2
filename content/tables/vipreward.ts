// What prestige brings every day, and what can be bought once a week.
import { table } from '../schema';
import { range } from '../world/words';

/**
 * Names and ids pair up by position, so both lists have to keep the same order.
 */
const [COINS, INGOTS, CARDS, WHETSTONES, RUSH_SLIPS] = [43001, 43501, 45002, 40571, 40551];
/**
 * Everything grows in a straight line from level 0. packRealPrice is a fifth of packPrice at each
 * level, which holds only while both formulas change in step. Level 3 gets 8 cards and 25 ingots a
 * day, and a pack marked 600 for 120.
 */
const rows = range(16, 0).map(vipLv => ({
  id: vipLv + 1,
  vipLv,
  reward1: CARDS,
  num1: 5 + vipLv,
  reward2: INGOTS,
  num2: 10 + 5 * vipLv,
  packPrice: 300 + 100 * vipLv,
  packRealPrice: 60 + 20 * vipLv,
  packReward1: CARDS,
  packNum1: 50 + 10 * vipLv,
  packReward2: WHETSTONES,
  packNum2: 500 + 200 * vipLv,
  packReward3: RUSH_SLIPS,
  packNum3: 5 + vipLv,
  packReward4: COINS,
  packNum4: 100_000 * (vipLv + 1),
}));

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
  rows,
);
export default vipreward;
declare module '../schema' {
  interface Tables {
    vipreward: typeof vipreward;
  }
}

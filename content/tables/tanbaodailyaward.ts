// The daily boxes of the Treasure Hunt, by the clues followed today.
import { table } from '../schema';
import { MONEY } from '../world/money';

const CURRENT_FLASK = 40703;
/**
 * Each line holds the clues needed, then flasks, ingots and coins, and the map reads them by
 * position. The ID is the position from 1, so a line put in between renumbers those after it. The
 * second box is ID 2: 20 clues for 1 flask, 100 ingots and 2,000,000 coins.
 */
const rows = [
  [10, 1, 100, 1_000_000],
  [20, 1, 100, 2_000_000],
  [30, 2, 200, 3_000_000],
].map(([eventNum, flasks, ingots, coins], i) => ({
  ID: i + 1,
  eventNum,
  rewardId1: CURRENT_FLASK,
  rewardNum1: flasks,
  rewardId2: MONEY.INGOTS,
  rewardNum2: ingots,
  rewardId3: MONEY.COINS,
  rewardNum3: coins,
}));

const tanbaodailyaward = table(
  'tanbaodailyaward',
  {
    ID: 'int',
    eventNum: 'int',
    rewardId1: 'int',
    rewardId2: 'int',
    rewardId3: 'int',
    rewardId4: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    rewardNum4: 'int',
  },
  rows,
);
export default tanbaodailyaward;
declare module '../schema' {
  interface Tables {
    tanbaodailyaward: typeof tanbaodailyaward;
  }
}

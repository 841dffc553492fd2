// What a rank in the Arena pays every night, the best first.
import { constants } from '../../src/rules/constants';
import { table } from '../schema';

const CALLING_CARD = 45002;
/**
 * Each entry closes a bracket that starts one past the entry before it, so 50 covers ranks 11 to
 * 50. The list must ascend, and the first row falls back to 0 to start at rank 1.
 */
const LAST_RANKS = [1, 3, 10, 50, 200, 1000, 9999];

/**
 * objID and objNum pair up by position. The amounts fall with each bracket, and the seventh row
 * still pays 500, 28 and 40.
 */
const arenadailyreward = table(
  'arenadailyreward',
  {
    ID: 'int',
    from: 'int',
    to: 'int',
    objID: 'intarray',
    objNum: 'intarray',
  },
  LAST_RANKS.map((to, i) => ({
    ID: i + 1,
    from: (LAST_RANKS[i - 1] ?? 0) + 1,
    to,
    objID: [constants.ITEM_HONOR, CALLING_CARD, constants.ITEM_DIAMOND],
    objNum: [800 - 50 * i, 40 - 2 * i, 70 - 5 * i],
  })),
);
export default arenadailyreward;
declare module '../schema' {
  interface Tables {
    arenadailyreward: typeof arenadailyreward;
  }
}

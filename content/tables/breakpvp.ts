// What the Gauntlet pays: boxes for points (prama1), and at the end of a season a letter for the ranks from prama1 to prama2.
import { constants } from '../../src/rules/constants';
import { GAUNTLET_PAY } from '../../src/rules/contests';
import { type Text, table } from '../schema';

const [CALLING_CARD, STAR_SAND, WHETSTONE] = [45002, 40581, 40571];

const boxes = [200, 300, 400, 500, 600].map((points, i) => ({
  id: 101 + i,
  type: GAUNTLET_PAY.BOX,
  desc: [`${points}积分`, `${points} Points`] as Text,
  prama1: points,
  prama2: points,
  reward1: CALLING_CARD,
  num1: 100 + 50 * i,
  reward2: constants.ITEM_DIAMOND,
  num2: Math.min(200, 50 + 50 * i),
  reward3: constants.ITEM_HONOR,
  num3: 1000 + 1000 * i,
  reward4: constants.ITEM_SPEED,
  num4: 10 + 5 * i,
}));

const LAST_RANKS = [1, 2, 3, 5, 10, 20, 50, 100, 200, 300, 500, 1000, 9999];
/** The pay of each bracket of ranks, in percent of the first's. */
const SHARES = [100, 90, 80, 70, 60, 50, 45, 40, 35, 30, 25, 20, 10];
const ranks = LAST_RANKS.map((to, i) => {
  const from = (LAST_RANKS[i - 1] ?? 0) + 1;
  return {
    id: 201 + i,
    type: GAUNTLET_PAY.RANK,
    desc: (from === to ? [`第${to}名`, `Rank ${to}`] : [`第${from}-${to}名`, `Rank ${from}-${to}`]) as Text,
    prama1: from,
    prama2: to,
    reward1: STAR_SAND,
    num1: SHARES[i],
    reward2: WHETSTONE,
    num2: 1000 * SHARES[i],
    reward3: constants.ITEM_GOLD,
    num3: 100_000 * SHARES[i],
  };
});

const breakpvp = table(
  'breakpvp',
  {
    id: 'int',
    type: 'int',
    desc: 'text',
    prama1: 'int',
    prama2: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  [...boxes, ...ranks],
);
export default breakpvp;
declare module '../schema' {
  interface Tables {
    breakpvp: typeof breakpvp;
  }
}

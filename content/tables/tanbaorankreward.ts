// What the week's ranks of the Treasure Hunt pay.
import { HUNT_RANKING } from '../../src/rules/hunt';
import { table } from '../schema';
import { MONEY } from '../world/money';

const IRON_CHEST = 46002;
/**
 * The brackets meet without gap or overlap, so a rank up to 999 falls into exactly one.
 */
const BRACKETS = [
  { rankMin: 1, rankMax: 3, shares: 3 },
  { rankMin: 4, rankMax: 10, shares: 2 },
  { rankMin: 11, rankMax: 999, shares: 1 },
];
/**
 * Taking shares out leaves only rankMin and rankMax to spread into the row. The ids are given
 * after both lists are joined: 1 to 3 for players, 4 to 6 for guilds, with ranks 4 to 10 of the
 * guilds at id 5 for 200.
 */
const rows = [
  ...BRACKETS.map(({ shares, ...ranks }) => ({ type: HUNT_RANKING.PLAYERS, ...ranks, rewardId1: IRON_CHEST, rewardNum1: shares })),
  ...BRACKETS.map(({ shares, ...ranks }) => ({ type: HUNT_RANKING.GUILDS, ...ranks, rewardId1: MONEY.CONTRIBUTION, rewardNum1: 100 * shares })),
].map((cells, i) => ({ id: i + 1, ...cells }));

const tanbaorankreward = table(
  'tanbaorankreward',
  {
    id: 'int',
    type: 'int',
    rankMin: 'int',
    rankMax: 'int',
    rewardId1: 'int',
    rewardNum1: 'int',
  },
  rows,
);
export default tanbaorankreward;
declare module '../schema' {
  interface Tables {
    tanbaorankreward: typeof tanbaorankreward;
  }
}

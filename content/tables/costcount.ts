// What things cost that get dearer with each purchase of the day.
import { table } from '../schema';
import { range } from '../world/words';

/** By cost type: from which purchase of the day on it costs how many Ingots. */
const PRICES: Record<number, readonly (readonly [from: number, cost: number])[]> = {
  // gold mine
  801: [
    [1, 50],
    [11, 100],
    [21, 200],
    [31, 400],
  ],
  // quick battle
  901: [
    [1, 50],
    [3, 100],
    [5, 150],
    [7, 200],
    [9, 250],
    [11, 300],
  ],
  // tower sweep
  1001: [
    [1, 50],
    [3, 100],
    [7, 150],
    [11, 200],
    [21, 300],
    [31, 400],
  ],
  // faster harvest of the Homestead
  1101: [...range(5).map(n => [2 * n - 1, 50 * n] as const), ...range(21, 0).map(n => [11 + n, 300 + 10 * n] as const)],
  // other boons on the Expedition
  1201: [
    [1, 0],
    [4, 20],
    [6, 50],
    [11, 100],
    [16, 150],
    [21, 200],
    [26, 300],
  ],
  // Daily Drills
  1301: [
    [1, 50],
    [2, 100],
    [3, 150],
    [4, 200],
    [5, 250],
    [6, 300],
    [7, 400],
    [8, 500],
  ],
  // tokens of the Treasure Hunt
  1401: [
    [1, 50],
    [3, 100],
    [6, 150],
    [11, 200],
  ],
};
/** By cost type: the last purchase that has a row. Later ones cost the same. */
const LAST: Record<number, number> = { 801: 40, 901: 30, 1001: 50, 1101: 31, 1201: 30, 1301: 10, 1401: 11 };
const rows = Object.entries(PRICES)
  .flatMap(([type, steps]) =>
    Array.from({ length: LAST[Number(type)] }, (_, i) => ({ costType: Number(type), count: i + 1, cost: steps.findLast(([from]) => from <= i + 1)![1] })),
  )
  .map((cells, i) => ({ id: i + 1, ...cells }));

const costcount = table(
  'costcount',
  {
    id: 'int',
    costType: 'int',
    count: 'int',
    cost: 'int',
  },
  rows,
);
export default costcount;
declare module '../schema' {
  interface Tables {
    costcount: typeof costcount;
  }
}

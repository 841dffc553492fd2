// Seconds that each point of the Core takes to come: the first ones minutes, the last nearly a week, all together five months.
import { ALL_POINTS } from '../../src/rules/core';
import { table } from '../schema';
import { range } from '../world/words';

const [FIRST, LAST] = [600, 583_200];
const STEP = 60;

const rows = range(ALL_POINTS).map(ID => {
  const steep = (LAST - FIRST - STEP * (ALL_POINTS - 1)) * ((ID - 1) / (ALL_POINTS - 1)) ** 6;
  return { ID, Time: FIRST + STEP * (ID - 1 + Math.round(steep / STEP)) };
});

const dantianget = table(
  'dantianget',
  {
    ID: 'int',
    Time: 'int',
  },
  rows,
);
export default dantianget;
declare module '../schema' {
  interface Tables {
    dantianget: typeof dantianget;
  }
}

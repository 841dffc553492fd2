// What each level of a Secret Art costs, whatever its quality. Salvage gives the Pages back.
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { byQuality } from '../world/arts';
import { range } from '../world/words';

const { rows, cost, coins } = GROWTH.arts;
/**
 * Converts the units in which cost counts into Pages.
 */
const PAGES_OF_UNIT = 100;
/**
 * Goes to the nearest multiple of step: rounded(1234, 10) is 1230.
 */
const rounded = (amount: number, step: number) => step * Math.round(amount / step);

const artifactlevel = table(
  'artifactlevel',
  {
    level: 'int',
    useGold3: 'int',
    useGold4: 'int',
    useGold5: 'int',
    useGold6: 'int',
    useGold7: 'int',
    useExp3: 'int',
    useExp4: 'int',
    useExp5: 'int',
    useExp6: 'int',
    useExp7: 'int',
    recastExp3: 'int',
    recastExp4: 'int',
    recastExp5: 'int',
    recastExp6: 'int',
    recastExp7: 'int',
  },
  range(rows).map(level => {
    // Level 1 is free and never reaches the growth formulas. Above it, an amount of less than half
    // a step would round to 0.
    const [pages, gold] = level > 1 ? [rounded(PAGES_OF_UNIT * cost(level), 10), rounded(coins(level), 1_000)] : [0, 0];
    // The callbacks ignore the quality, so useGold3 to useGold7 hold one number. recastExp has to
    // stay equal to useExp, or salvage would return more or less than the level took.
    return { level, ...byQuality('useGold', () => gold), ...byQuality('useExp', () => pages), ...byQuality('recastExp', () => pages) };
  }),
);
export default artifactlevel;
declare module '../schema' {
  interface Tables {
    artifactlevel: typeof artifactlevel;
  }
}

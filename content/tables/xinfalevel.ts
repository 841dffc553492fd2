// The levels of a Maxim's five Points, from 0 on. effectValue has a column for each quality.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { POINTS } from '../../src/rules/maxims';
import { table } from '../schema';
import { CLEAR_TEA, worthOf } from '../world/maxims';
import { MONEY } from '../world/money';
import { range } from '../world/words';

/**
 * Builds a row for each Point at each level. One growth step raises one Point by one level, so
 * Point and level together pick the step that prices a row. The effect is read at the step where
 * all Points have reached that level, then scaled for each quality.
 */
const { rows: steps, cost, coins, gives } = GROWTH.maxims;
/** Levels that use up a free Maxim, and its quality. */
export const BREAKTHROUGHS: Readonly<Record<number, number>> = { 5: 3, 10: 4 };
/**
 * Qualities 3 to 7, so the rows leave effectValue1 and effectValue2 unset.
 */
const QUALITIES = range(5, 3);

/** What each Point of an Orange Maxim has come to at a level. */
function gains(lv: number): [type: number, value: number][] {
  // Step 1 is taken off because xinfaconfig.ts already grants it as the Maxim's own effect. Level
  // 0 short-circuits to 0; otherwise it would come out negative.
  const [atk, hp, def] = range(3, 0).map(i => lv && gives(POINTS.length * lv)[i]! - gives(1)[i]!);
  return [
    [A.ATK, atk],
    [A.HP, hp],
    [A.DEF1, def],
    [A.DEF2, def],
    [A.ADDHURT, 20 * lv],
  ];
}

function price(point: number, lv: number) {
  // With five Points, raising Point 3 to level 2 is step 5 * 1 + 3 = 8. Level 0 has no step.
  const r = POINTS.length * (lv - 1) + point;
  const items = { costItem1: CLEAR_TEA, costNum1: Math.round(cost(r)), costItem2: MONEY.COINS, costNum2: 1000 * Math.round(coins(r) / 1000) };
  return lv in BREAKTHROUGHS ? { ...items, isGrade: 1, costXinfaQuality: BREAKTHROUGHS[lv], costXinfaNum: 1 } : items;
}

const rows = POINTS.flatMap(point =>
  range(steps / POINTS.length + 1, 0).map(lv => {
    // The order of the pairs in gains decides which Point raises what.
    const [effectType, value] = gains(lv)[point - 1];
    const values = QUALITIES.map(quality => [`effectValue${quality}`, Math.round(value * worthOf(quality))]);
    // Point 3 at level 12 has id 312. At level 0 the spread of 0 adds no price.
    return { id: 100 * point + lv, point, lv, effectType, ...Object.fromEntries(values), ...(lv && price(point, lv)) };
  }),
);

const xinfalevel = table(
  'xinfalevel',
  {
    id: 'int',
    point: 'int',
    lv: 'int',
    isGrade: 'int',
    costXinfaQuality: 'int',
    costXinfaNum: 'int',
    effectType: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
    effectValue6: 'int',
    effectValue7: 'int',
    costItem1: 'int',
    costNum1: 'int',
    costItem2: 'int',
    costNum2: 'int',
    costItem3: 'int',
    costNum3: 'int',
  },
  rows,
);
export default xinfalevel;
declare module '../schema' {
  interface Tables {
    xinfalevel: typeof xinfalevel;
  }
}

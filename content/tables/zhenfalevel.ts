// The levels of the Formations. They fall due in turn: level 1 of all eight, then level 2.
import { AttrIDEnum as A } from '../../src/rules/attributes';
import { GROWTH } from '../../src/rules/growth';
import { table } from '../schema';
import { ESSENCES, formations } from '../world/arrays';
import { range } from '../world/words';

/**
 * Spreads one growth curve over the levels of all Formations. Each step belongs to one level of
 * one Formation, and levelRow prices it and splits what it adds into five element shares and four
 * level shares. The number of steps must divide evenly by the number of Formations, or the level
 * count is not whole.
 */
const { rows: steps, cost, gives } = GROWTH.formations;

function levelRow(zhenfaID: number, level: number) {
  // With eight Formations, level 2 of the third is step 8 * 1 + 3 = 11.
  const r = formations.length * (level - 1) + zhenfaID;
  // gives returns running totals, so the difference is what this step alone adds. The very first
  // step reads gives(0) as its starting point.
  const [atk, hp, def] = range(3, 0).map(i => gives(r)[i]! - gives(r - 1)[i]!);
  // half comes element by element, half with the level
  const ofElements = [
    [A.ATK, atk / 4],
    [A.HP, hp / 2],
    [A.DEF2, def / 2],
    [A.ATK, atk / 4],
    [A.DEF1, def / 2],
  ];
  // Together the two lists hand out the whole gain: 400 attack splits into 100, 100 and 200, while
  // HP and each defence split into two halves. Rounding each share later can shift the sum
  // slightly.
  const ofLevel = [
    [A.ATK, atk / 2],
    [A.HP, hp / 2],
    [A.DEF1, def / 2],
    [A.DEF2, def / 2],
  ];
  // Each Essence costs the full cost(r), not a share of it. ofLevel has four entries, so
  // effectTypeAll5 and effectValueAll5 stay unset.
  const cells = [
    ...ESSENCES.flatMap((item, i) => [
      [`levelCostItem${i + 1}`, item],
      [`levelCostNum${i + 1}`, Math.round(cost(r))],
    ]),
    ...ofElements.flatMap(([type, value], i) => [
      [`effectType${i + 1}`, type],
      [`effectValue${i + 1}`, Math.round(value)],
    ]),
    ...ofLevel.flatMap(([type, value], i) => [
      [`effectTypeAll${i + 1}`, type],
      [`effectValueAll${i + 1}`, Math.round(value)],
    ]),
  ];
  return { id: 100 * zhenfaID + level, zhenfaID, level, ...Object.fromEntries(cells) };
}
const rows = range(formations.length).flatMap(id => range(steps / formations.length).map(level => levelRow(id, level)));

const zhenfalevel = table(
  'zhenfalevel',
  {
    id: 'int',
    zhenfaID: 'int',
    level: 'int',
    levelCostItem1: 'int',
    levelCostItem2: 'int',
    levelCostItem3: 'int',
    levelCostItem4: 'int',
    levelCostItem5: 'int',
    levelCostNum1: 'int',
    levelCostNum2: 'int',
    levelCostNum3: 'int',
    levelCostNum4: 'int',
    levelCostNum5: 'int',
    effectType1: 'int',
    effectType2: 'int',
    effectType3: 'int',
    effectType4: 'int',
    effectType5: 'int',
    effectValue1: 'int',
    effectValue2: 'int',
    effectValue3: 'int',
    effectValue4: 'int',
    effectValue5: 'int',
    effectTypeAll1: 'int',
    effectTypeAll2: 'int',
    effectTypeAll3: 'int',
    effectTypeAll4: 'int',
    effectTypeAll5: 'int',
    effectValueAll1: 'int',
    effectValueAll2: 'int',
    effectValueAll3: 'int',
    effectValueAll4: 'int',
    effectValueAll5: 'int',
  },
  rows,
);
export default zhenfalevel;
declare module '../schema' {
  interface Tables {
    zhenfalevel: typeof zhenfalevel;
  }
}

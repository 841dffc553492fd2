// The nine steps of a hero's grade, with price and gains for each quality. Nothing pays the pills: the page is closed.
import { AttrIDEnum } from '../../src/rules/attributes';
import { constants } from '../../src/rules/constants';
import { qualityFactor } from '../../src/rules/fighters';
import { LAST_POINT } from '../../src/rules/training';
import { table } from '../schema';
import { range } from '../world/words';

const { ATK, HP, DEF1, DEF2 } = AttrIDEnum;
/** The gains of a White hero. Each point brings one of them, in turn; the breakthrough all four. */
const GAINS = [
  [ATK, 20],
  [HP, 100],
  [DEF1, 6],
  [DEF2, 6],
];

/**
 * Makes the cells of one quality at one step, as pairs of column name and value. Step 3 at quality
 * 5 costs 3 + 5 = 8 pills and 2,000 * 3 * 5 = 30,000 gold. Up to LAST_POINT a step brings one
 * gain, picked by (step - 1) % 4: steps 1 and 5 bring ATK, step 2 HP. The step after LAST_POINT
 * brings all four. Rounding keeps the scaled values whole for the int columns.
 */
const cellsOf = (step: number, quality: number) => [
  [`itemID${quality}`, constants.ITEM_GRADE],
  [`itemNum${quality}`, step + quality],
  [`costGold${quality}`, 2_000 * step * quality],
  ...(step > LAST_POINT ? GAINS : [GAINS[(step - 1) % GAINS.length]]).flatMap(([type, value], i) => [
    [`effectType${quality}${i + 1}`, type],
    [`effectValue${quality}${i + 1}`, Math.round(value * qualityFactor(quality))],
  ]),
];
/**
 * range counts from 1, so the extra step at the end is the breakthrough. The column names are put
 * together at run time and the compiler cannot compare them with the list below, so a new quality
 * or a fifth gain must be added in both places.
 */
const rows = range(LAST_POINT + 1).map(step => ({
  id: step,
  gradeType: 0,
  gradeTime: step,
  ...Object.fromEntries(range(8).flatMap(quality => cellsOf(step, quality))),
}));

/**
 * In a name with two digits the first is the quality and the second the gain: effectValue53 is the
 * third gain at quality 5. A point fills only gain 1; gains 2 to 4 have values in the row of the
 * breakthrough alone.
 */
const petgrade = table(
  'petgrade',
  {
    id: 'int',
    gradeType: 'int',
    gradeTime: 'int',
    itemID1: 'int',
    itemNum1: 'int',
    costGold1: 'int',
    effectType11: 'int',
    effectValue11: 'int',
    effectType12: 'int',
    effectValue12: 'int',
    effectType13: 'int',
    effectValue13: 'int',
    effectType14: 'int',
    effectValue14: 'int',
    itemID2: 'int',
    itemNum2: 'int',
    costGold2: 'int',
    effectType21: 'int',
    effectValue21: 'int',
    effectType22: 'int',
    effectValue22: 'int',
    effectType23: 'int',
    effectValue23: 'int',
    effectType24: 'int',
    effectValue24: 'int',
    itemID3: 'int',
    itemNum3: 'int',
    costGold3: 'int',
    effectType31: 'int',
    effectValue31: 'int',
    effectType32: 'int',
    effectValue32: 'int',
    effectType33: 'int',
    effectValue33: 'int',
    effectType34: 'int',
    effectValue34: 'int',
    itemID4: 'int',
    itemNum4: 'int',
    costGold4: 'int',
    effectType41: 'int',
    effectValue41: 'int',
    effectType42: 'int',
    effectValue42: 'int',
    effectType43: 'int',
    effectValue43: 'int',
    effectType44: 'int',
    effectValue44: 'int',
    itemID5: 'int',
    itemNum5: 'int',
    costGold5: 'int',
    effectType51: 'int',
    effectValue51: 'int',
    effectType52: 'int',
    effectValue52: 'int',
    effectType53: 'int',
    effectValue53: 'int',
    effectType54: 'int',
    effectValue54: 'int',
    itemID6: 'int',
    itemNum6: 'int',
    costGold6: 'int',
    effectType61: 'int',
    effectValue61: 'int',
    effectType62: 'int',
    effectValue62: 'int',
    effectType63: 'int',
    effectValue63: 'int',
    effectType64: 'int',
    effectValue64: 'int',
    itemID7: 'int',
    itemNum7: 'int',
    costGold7: 'int',
    effectType71: 'int',
    effectValue71: 'int',
    effectType72: 'int',
    effectValue72: 'int',
    effectType73: 'int',
    effectValue73: 'int',
    effectType74: 'int',
    effectValue74: 'int',
    itemID8: 'int',
    itemNum8: 'int',
    costGold8: 'int',
    effectType81: 'int',
    effectValue81: 'int',
    effectType82: 'int',
    effectValue82: 'int',
    effectType83: 'int',
    effectValue83: 'int',
    effectType84: 'int',
    effectValue84: 'int',
  },
  rows,
);
export default petgrade;
declare module '../schema' {
  interface Tables {
    petgrade: typeof petgrade;
  }
}

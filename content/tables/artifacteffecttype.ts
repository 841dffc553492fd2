// The rows of artifacteffect among which an Art's attributes are rolled, all equally likely.
import { table } from '../schema';
import { range } from '../world/words';

/**
 * The ids follow the order in which artifacteffect lists its main attributes, the five flat ones
 * and then CRIT and DODGE. Reordering them there would change what these names point at.
 */
const [ATTACK, HP, OUTER, INNER, DEFENCE, CRIT, DODGE] = range(7, 1001);
/** The main attributes: four rows for Outer Scrolls, mostly offensive, and four for Inner ones, mostly defensive. */
const MAINS = [
  [ATTACK, CRIT],
  [ATTACK, HP, CRIT],
  [ATTACK, OUTER, CRIT],
  [ATTACK, DODGE, CRIT],
  [HP, DEFENCE],
  [HP, OUTER, INNER],
  [HP, DEFENCE, DODGE],
  [HP, INNER, DODGE],
];
/**
 * Numbers the columns by position: [ATTACK, CRIT] becomes type1 1001, prob1 1000, type2 1006,
 * prob2 1000. A shorter list leaves the later columns out of its row.
 */
const among = (id: number, attributes: readonly number[]) => ({
  id,
  ...Object.fromEntries(
    attributes.flatMap((attribute, i) => [
      [`type${i + 1}`, attribute],
      [`prob${i + 1}`, 1_000],
    ]),
  ),
});

/**
 * The mainEffect of artifact computes the ids 10001 to 10008, four for each type of scroll, so the
 * order of MAINS matters. The minor row 20001 takes 2001 to 2019, which fills all 19 pairs of
 * columns; a further minor attribute needs a new pair here.
 */
const artifacteffecttype = table(
  'artifacteffecttype',
  {
    id: 'int',
    type1: 'int',
    type2: 'int',
    type3: 'int',
    type4: 'int',
    type5: 'int',
    type6: 'int',
    type7: 'int',
    type8: 'int',
    type9: 'int',
    type10: 'int',
    type11: 'int',
    type12: 'int',
    type13: 'int',
    type14: 'int',
    type15: 'int',
    type16: 'int',
    type17: 'int',
    type18: 'int',
    type19: 'int',
    prob1: 'int',
    prob2: 'int',
    prob3: 'int',
    prob4: 'int',
    prob5: 'int',
    prob6: 'int',
    prob7: 'int',
    prob8: 'int',
    prob9: 'int',
    prob10: 'int',
    prob11: 'int',
    prob12: 'int',
    prob13: 'int',
    prob14: 'int',
    prob15: 'int',
    prob16: 'int',
    prob17: 'int',
    prob18: 'int',
    prob19: 'int',
  },
  [...MAINS.map((attributes, i) => among(10001 + i, attributes)), among(20001, range(19, 2001))],
);
export default artifacteffecttype;
declare module '../schema' {
  interface Tables {
    artifacteffecttype: typeof artifacteffecttype;
  }
}

// Enhance Mastery: counts the weakest of the four pieces.
import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { MASTERY, masteries } from '../world/masteries';

/**
 * Hands masteries a count of 32, the rule 10 × level, which turns 3 into 30, and an amount for
 * each of four attributes, then declares the result as a table.
 */
const { ATK, HP, DEF1, DEF2 } = AttrIDEnum;

const equiplvmaster = table(
  'equiplvmaster',
  MASTERY,
  masteries(32, level => 10 * level, [
    [ATK, 15],
    [HP, 75],
    [DEF1, 8],
    [DEF2, 8],
  ]),
);
export default equiplvmaster;
declare module '../schema' {
  interface Tables {
    equiplvmaster: typeof equiplvmaster;
  }
}

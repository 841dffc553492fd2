// Refine Mastery: counts the piece of the lowest quality.
import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { MASTERY, masteries } from '../world/masteries';

/**
 * Hands masteries a count of 6 and the rule level + 1, which turns 1 into 2 and 6 into 7, with the
 * same amount of 100 for all four attributes.
 */
const { ATKPER, HPPER, DEF1PER, DEF2PER } = AttrIDEnum;

const equipqualitymaster = table(
  'equipqualitymaster',
  MASTERY,
  masteries(6, level => level + 1, [
    [ATKPER, 100],
    [HPPER, 100],
    [DEF1PER, 100],
    [DEF2PER, 100],
  ]),
);
export default equipqualitymaster;
declare module '../schema' {
  interface Tables {
    equipqualitymaster: typeof equipqualitymaster;
  }
}

// Star Mastery: counts the piece with the fewest stars.
import { AttrIDEnum } from '../../src/rules/attributes';
import { table } from '../schema';
import { MASTERY, masteries } from '../world/masteries';

/**
 * Hands masteries a count of 15 and a rule that returns the level itself, so 4 stays 4, with an
 * amount of 50 for each of four attributes.
 */
const { CRIT, UNCRIT, ADDHURT, SUBHURT } = AttrIDEnum;

const equipstarmaster = table(
  'equipstarmaster',
  MASTERY,
  masteries(15, level => level, [
    [CRIT, 50],
    [UNCRIT, 50],
    [ADDHURT, 50],
    [SUBHURT, 50],
  ]),
);
export default equipstarmaster;
declare module '../schema' {
  interface Tables {
    equipstarmaster: typeof equipstarmaster;
  }
}

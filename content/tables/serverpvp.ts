// What a score in the Grand Meet pays: Ribbons every night, Ingots at the end of a season.
import { constants } from '../../src/rules/constants';
import { MEET_PAY } from '../../src/rules/contests';
import { table } from '../schema';

/**
 * Both ends belong to the band, and each band starts one above the last: 1199 is in the first,
 * 1200 in the second. Keep them without gaps or overlaps.
 */
const SCORES = [
  { score_min: 0, score_max: 1199 },
  { score_min: 1200, score_max: 1499 },
  { score_min: 1500, score_max: 999_999 },
];
/**
 * Pay rises evenly by band: 20, 40 and 60 Ribbons a night, 50, 100 and 150 Ingots a season. The
 * type leads the id, which keeps the two lists apart.
 */
const pay = (type: number, reward1: number, step: number) =>
  SCORES.map((scores, i) => ({ id: 100 * type + i + 1, type, ...scores, reward1, num1: step * (i + 1) }));

const serverpvp = table(
  'serverpvp',
  {
    id: 'int',
    type: 'int',
    score_min: 'int',
    score_max: 'int',
    reward1: 'int',
    reward2: 'int',
    reward3: 'int',
    reward4: 'int',
    num1: 'int',
    num2: 'int',
    num3: 'int',
    num4: 'int',
  },
  [...pay(MEET_PAY.NIGHT, constants.ITEM_OB, 20), ...pay(MEET_PAY.SEASON, constants.ITEM_DIAMOND, 50)],
);
export default serverpvp;
declare module '../schema' {
  interface Tables {
    serverpvp: typeof serverpvp;
  }
}

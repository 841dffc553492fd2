// The highest realm that an awakening level allows.
import { table } from '../schema';
import { range } from '../world/words';

/**
 * The place in the list is the awakening level: 0 to 2 allow realm 3, and 17 allows 27. It needs
 * an entry for each of the 18 levels below, or the grade is undefined.
 */
const GRADES = [3, 3, 3, 5, 5, 7, 7, 8, 9, 10, 11, 11, 12, 13, 14, 15, 16, 27];
const rows = range(18, 0).map(starLv => {
  const grade = GRADES[starLv];
  // One grade fills all six columns, so they never differ within a row.
  return { index: starLv + 1, starLv, lockGrade3: grade, lockGrade4: grade, lockGrade5: grade, lockGrade6: grade, lockGrade7: grade, lockGrade8: grade };
});

const petstarlockgrade = table(
  'petstarlockgrade',
  {
    index: 'int',
    starLv: 'int',
    lockGrade3: 'int',
    lockGrade4: 'int',
    lockGrade5: 'int',
    lockGrade6: 'int',
    lockGrade7: 'int',
    lockGrade8: 'int',
  },
  rows,
);
export default petstarlockgrade;
declare module '../schema' {
  interface Tables {
    petstarlockgrade: typeof petstarlockgrade;
  }
}

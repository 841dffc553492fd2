// The jobs of the Escort Agency. Five columns stand there for each number of stars: rewardNum1 to rewardNum12, and so on.
import { MOST_STARS } from '../../src/rules/escorts';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { table } from '../schema';
import { JOB_SLOTS, jobId, TENS } from '../world/escorts';
import { range } from '../world/words';

const STEMS = ['rewardNum', 'Time', 'charaNum', 'maxHorseNum', 'taskExp'] as const;
/**
 * The numbers must keep up with MOST_STARS: the cast in byStars hides a mismatch from the
 * compiler.
 */
type Column = `${(typeof STEMS)[number]}${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12}`;

/**
 * Serves twice, for the cells of a row and for the column types of the table, so the two share one
 * set of names.
 */
const byStars = <T>(cell: (stem: (typeof STEMS)[number], star: number) => T) =>
  Object.fromEntries(STEMS.flatMap(stem => range(MOST_STARS, 1).map(star => [`${stem}${star}`, cell(stem, star)]))) as Record<Column, T>;

/**
 * A slot that goes by level gets one row for each ten from TENS.first to TENS.last, and any other
 * slot a single row at TENS.first.
 */
const rows = JOB_SLOTS.flatMap(({ pay, isByLevel, cargoes }, i) =>
  cargoes.flatMap(([name, desc], cargo) =>
    range(isByLevel ? TENS.last - TENS.first + 1 : 1, TENS.first).map(ten => {
      // The middle of ten levels stands for them all: ten 3 gives level 35. The cap keeps the last
      // ten within TOP_LEVEL.
      const level = Math.min(TOP_LEVEL, 10 * ten + 5);
      // Four stars, for example, give a pay factor of 0.9, a Time of 3600, two heroes, at most
      // three horses and 4 EXP.
      const terms = (star: number) => ({
        rewardNum: pay(0.7 + 0.05 * star, level)[1],
        Time: 60 * (20 + 10 * star),
        charaNum: star <= 3 ? 1 : star <= 6 ? 2 : 3,
        maxHorseNum: star <= 3 ? 2 : star <= 9 ? 3 : 4,
        taskExp: star,
      });
      // pay returns the item first and its amount second. The item is read once, at factor 1,
      // since all stars share one taskReward; it must not vary with the factor.
      return { id: jobId(i + 1, cargo, level), name, desc, taskReward: pay(1, level)[0], ...byStars((stem, star) => terms(star)[stem]) };
    }),
  ),
);

const biaojuactivetask = table('biaojuactivetask', { id: 'int', name: 'text', desc: 'text', taskReward: 'int', ...byStars(() => 'int' as const) }, rows);
export default biaojuactivetask;
declare module '../schema' {
  interface Tables {
    biaojuactivetask: typeof biaojuactivetask;
  }
}

// Levels of heroes. Nobody pays for them: a hero has the level at which he came.
import { TOP_LEVEL } from '../../src/rules/pacing';
import { table } from '../schema';
import { range } from '../world/words';

const petlevel = table(
  'petlevel',
  {
    level: 'int',
    culture: 'number',
    gold1: 'int',
    gold2: 'int',
    gold3: 'int',
    gold4: 'int',
    gold5: 'int',
    gold6: 'int',
    gold7: 'int',
    gold8: 'int',
    exp1: 'int',
    exp2: 'int',
    exp3: 'int',
    exp4: 'int',
    exp5: 'int',
    exp6: 'int',
    exp7: 'int',
    exp8: 'int',
  },
  range(TOP_LEVEL).map(level => ({ level, culture: 1 })),
);
export default petlevel;
declare module '../schema' {
  interface Tables {
    petlevel: typeof petlevel;
  }
}

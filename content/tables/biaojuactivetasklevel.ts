// Levels of the Escort Agency. `exp` is all that it has gathered; `taskProb` weighs the stars of a new job.
import { MOST_STARS } from '../../src/rules/escorts';
import { table } from '../schema';
import { range } from '../world/words';

const EXP = [0, 50, 100, 200, 390, 530, 680, 1270, 2320];
/** The weights of a new job with as many stars as the agency's level, and with one, two and three more. */
const WEIGHTS = [40, 30, 20, 10];
const STARS = range(MOST_STARS, 1);

const biaojuactivetasklevel = table(
  'biaojuactivetasklevel',
  {
    id: 'int',
    exp: 'int',
    baseHorseNum: 'int',
    taskQuality: 'intarray',
    taskProb: 'intarray',
    levelDesc: 'text',
  },
  EXP.map((exp, i) => {
    const [id, horses] = [i + 1, 3 + Math.floor(i / 3)];
    const most = id + WEIGHTS.length - 1;
    return {
      id,
      exp,
      baseHorseNum: horses,
      taskQuality: STARS,
      taskProb: STARS.map(star => WEIGHTS[star - id] ?? 0),
      levelDesc: [`镖单${id}至${most}星\\n自带镖马${horses}匹`, `Jobs of ${id} to ${most} stars\\n${horses} Horses for free`] as const,
    };
  }),
);
export default biaojuactivetasklevel;
declare module '../schema' {
  interface Tables {
    biaojuactivetasklevel: typeof biaojuactivetasklevel;
  }
}

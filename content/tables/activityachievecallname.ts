// Ranks of fame, and what each pays a day.
import { constants } from '../../src/rules/constants';
import { fighter, powerOf } from '../../src/rules/fighters';
import { table } from '../schema';
import { MONEY } from '../world/money';

/**
 * Derives a row from each of LEVELS, with conditions on level, power and tower floor, and adds one
 * last row that has only an id and its pay. Ranks count from 0 in the code, ids from 1.
 */
const { T_OWER_LEVEL, T_OWER_FIGHT, T_TOWER_LEVEL } = constants;
/** The player level that each rank of fame requires; its power and tower floor follow from that. The last rank requires nothing. */
const LEVELS = [12, 20, 30, 40, 50, 65, 80, 95, 110, 125, 140, 155];
/**
 * Rounds to two significant digits: 12345 becomes the string '1.2e+4', which Number turns into
 * 12000.
 */
const power = (level: number) => Number((6 * powerOf(fighter(level))).toPrecision(2));
/**
 * Rank 0 pays 10 Ingots and 5 Cards under task_name_01; the last, rank 12, pays 70 and 17.
 */
const pay = (rank: number) => ({
  awardObjID1: MONEY.INGOTS,
  awardObjNum1: 10 + 5 * rank,
  awardObjID2: MONEY.CARDS,
  awardObjNum2: 5 + rank,
  code: `task_name_${String(rank + 1).padStart(2, '0')}`,
});
/**
 * For level 12 the floor comes out as 0 and is raised to 1; level 20 gives 12.8, rounded to 13.
 */
const rows = [
  ...LEVELS.map((level, rank) => ({
    id: rank + 1,
    condType1: T_OWER_LEVEL,
    condParam1: level,
    condType2: T_OWER_FIGHT,
    condParam2: power(level),
    desc2: ['战力达到{0}', 'Reach {0} Power'] as const,
    condType3: T_TOWER_LEVEL,
    condParam3: Math.max(1, Math.round(1.6 * (level - 12))),
    ...pay(rank),
  })),
  { id: LEVELS.length + 1, ...pay(LEVELS.length) },
];

const activityachievecallname = table(
  'activityachievecallname',
  {
    id: 'int',
    condType1: 'int',
    condType2: 'int',
    condType3: 'int',
    condParam1: 'int',
    condParam2: 'int',
    condParam3: 'int',
    desc1: 'text',
    desc2: 'text',
    desc3: 'text',
    awardObjID1: 'int',
    awardObjID2: 'int',
    awardObjNum1: 'int',
    awardObjNum2: 'int',
    code: 'string',
  },
  rows,
);
export default activityachievecallname;
declare module '../schema' {
  interface Tables {
    activityachievecallname: typeof activityachievecallname;
  }
}

// Achievements, in series.
import { constants } from '../../src/rules/constants';
import { stageId } from '../../src/rules/pacing';
import { table } from '../schema';
import { mostOf } from '../world/deeds';
import { MONEY } from '../world/money';

/**
 * Unfolds each entry of SERIES into a chain of rows, one for each target, in which lastID points
 * to the row before. The reward in Ingots grows with the position: 10 for the first target, 20 for
 * the second.
 */
const { T_OWER_LEVEL, T_BATTLE_LEVEL, T_TOWER_LEVEL, T_PET_ALL_CALL_CNT, T_EQUIP_STRONG_CNT } = constants;
/** One task after the other: kind, way and targets. The last one asks for all that there is. */
const SERIES: readonly { kind: number; way: number; needLevel: number; targets: readonly number[] }[] = [
  { kind: T_OWER_LEVEL, way: 3, needLevel: 1, targets: [10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150] },
  { kind: T_BATTLE_LEVEL, way: 204, needLevel: 2, targets: [10, 40, 80, 120, 200, 280, 400, 600, 800, 1000, 1200, 1400].map(stageId) },
  { kind: T_TOWER_LEVEL, way: 7, needLevel: 12, targets: [5, 10, 20, 40, 60, 90, 120, 160, 200, 250] },
  { kind: T_PET_ALL_CALL_CNT, way: 3, needLevel: 1, targets: [50, 200, 500, 1000, 3000, 10000, 30000, 100000] },
  { kind: T_EQUIP_STRONG_CNT, way: 201, needLevel: 5, targets: [10, 50, 200, 500, 1000] },
];
/** These levels also pay Vouchers: with those of the daily tasks enough to become a Patron without paying. */
const VOUCHERS = { from: 20, to: 70, count: 15 };
const FIRST = 1;
const LAST = 3;
/**
 * A value in mostOf is appended without being compared, so the written targets have to stay below
 * it.
 */
const rows = SERIES.flatMap(({ kind, way, needLevel, targets }, series) =>
  [...targets, ...(mostOf[kind] ? [mostOf[kind]] : [])].map((target, i, { length }) => {
    // The first series starts at 101, the second at 201, so a series has room for 100 targets.
    // Inserting a series or target shifts the ids after it.
    const ID = 100 * (series + 1) + i + 1;
    const seriesPos = i === 0 ? FIRST : i === length - 1 ? LAST : 2;
    // The kind must be tested too, since other series also have targets between 20 and 70. Of the
    // levels written above, six qualify, which makes 90 Vouchers.
    const hasVouchers = kind === T_OWER_LEVEL && target >= VOUCHERS.from && target <= VOUCHERS.to;
    return {
      ID,
      needLevel,
      seriesPos,
      lastID: i && ID - 1,
      condType: kind,
      condParam: [target],
      awardObjID: [MONEY.INGOTS, ...(hasVouchers ? [MONEY.VOUCHERS] : [])],
      awardObjNum: [10 * (i + 1), ...(hasVouchers ? [VOUCHERS.count] : [])],
      code: `task_${kind}`,
      jump: way,
    };
  }),
);

const activityachieve = table(
  'activityachieve',
  {
    ID: 'int',
    needLevel: 'int',
    seriesPos: 'int',
    lastID: 'int',
    condType: 'int',
    condParam: 'intarray',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
    score: 'int',
    code: 'string',
    jump: 'int',
  },
  rows,
);
export default activityachieve;
declare module '../schema' {
  interface Tables {
    activityachieve: typeof activityachieve;
  }
}

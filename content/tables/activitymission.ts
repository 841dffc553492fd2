// Daily tasks: eight, worth 20 points each. The level at which the day begins decides which.
import { constants } from '../../src/rules/constants';
import { TOP_LEVEL } from '../../src/rules/pacing';
import { table } from '../schema';
import { MONEY } from '../world/money';

const {
  T_ARENA_CHALLENGE,
  T_BATTLE_CNT,
  T_BATTLE_LEVEL,
  T_BOUNTY_CNT,
  T_CRUISE_CHALLENGE,
  T_EQUIP_STRONG_CNT,
  T_FRIEND_SEND_CNT,
  T_PET_ALL_CALL_CNT,
  T_QUICKBATTLE_CNT,
  T_TOWER_CHALLENGE,
  T_TOWER_SWEEP_CNT,
} = constants;
const [IDLING, TOWER, ARENA, GEAR, TRAVEL, FRIENDS, ESCORT, PATROL] = [3, 7, 19, 201, 204, 210, 214, 217];

/** From this level on a day's Whetstones don't pay for five steps of gear, and soon neither gear nor road goes on. */
const LATE = 120;
/** A task: the kind of deed, how often, the row of obtainway that leads there, and the level at which it ends. */
type Task = readonly [kind: number, times: number, way: number, until?: number];
const TASKS: readonly Task[] = [
  [T_PET_ALL_CALL_CNT, 30, IDLING],
  [T_EQUIP_STRONG_CNT, 5, GEAR, LATE],
  [T_BATTLE_CNT, 3, TRAVEL, LATE],
  [T_FRIEND_SEND_CNT, 3, FRIENDS],
  [T_TOWER_CHALLENGE, 1, TOWER],
  [T_TOWER_SWEEP_CNT, 1, TOWER],
  [T_ARENA_CHALLENGE, 3, ARENA],
  [T_BOUNTY_CNT, 2, ESCORT],
];
/** What takes the place of the two that have ended. */
const LATE_TASKS: readonly Task[] = [
  [T_CRUISE_CHALLENGE, 10, PATROL],
  [T_BATTLE_CNT, 3, ARENA],
];
/** The tasks of the first day, which ask only for what is open to a newcomer: no friends, no Arena. */
const FIRST_DAY: readonly Task[] = [
  [T_PET_ALL_CALL_CNT, 10, IDLING],
  [T_BATTLE_CNT, 3, TRAVEL],
  [T_EQUIP_STRONG_CNT, 2, GEAR],
  [T_QUICKBATTLE_CNT, 1, IDLING],
  [T_BATTLE_LEVEL, 120, TRAVEL],
  [T_PET_ALL_CALL_CNT, 60, IDLING],
  [T_EQUIP_STRONG_CNT, 10, GEAR],
  [T_BATTLE_LEVEL, 140, TRAVEL],
];
/** The level that a player has on his second morning. */
const SECOND_DAY = 26;

const list = (tasks: readonly Task[], firstID: number, levelMin: number, levelMax: number) =>
  tasks.map(([condType, times, jump, until], i) => ({
    ID: firstID + i,
    levelMin,
    levelMax: until ? until - 1 : levelMax,
    condType,
    condParam: [times],
    awardObjID: [MONEY.CARDS],
    awardObjNum: [10],
    score: 20,
    code: `task_${condType}`,
    jump,
    order: i + 1,
  }));
const rows = [...list(TASKS, 1, SECOND_DAY, TOP_LEVEL), ...list(LATE_TASKS, 9, LATE, TOP_LEVEL), ...list(FIRST_DAY, 11, 1, SECOND_DAY - 1)];

const activitymission = table(
  'activitymission',
  {
    ID: 'int',
    levelMin: 'int',
    levelMax: 'int',
    condType: 'int',
    condParam: 'intarray',
    awardObjID: 'intarray',
    awardObjNum: 'intarray',
    score: 'int',
    desc: 'text',
    folder: 'string',
    code: 'string',
    jump: 'int',
    order: 'int',
  },
  rows,
);
export default activitymission;
declare module '../schema' {
  interface Tables {
    activitymission: typeof activitymission;
  }
}

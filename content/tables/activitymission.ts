// Daily tasks: eight, worth 20 points each.

import { constants } from '../../src/rules/constants';
import { table } from '../schema';
import { MONEY } from '../world/money';

const { T_BATTLE_CNT, T_ARENA_CHALLENGE, T_TOWER_SWEEP_CNT, T_BOUNTY_CNT, T_PET_ALL_CALL_CNT, T_EQUIP_STRONG_CNT, T_FRIEND_SEND_CNT } = constants;
const TOWER_CLIMBS = 303;
/** What is to be done how often, and the way there. */
const TASKS: readonly (readonly [kind: number, times: number, way: number])[] = [
  [T_PET_ALL_CALL_CNT, 30, 113],
  [T_EQUIP_STRONG_CNT, 5, 201],
  [T_BATTLE_CNT, 3, 204],
  [T_FRIEND_SEND_CNT, 3, 210],
  [TOWER_CLIMBS, 1, 7],
  [T_TOWER_SWEEP_CNT, 1, 7],
  [T_ARENA_CHALLENGE, 3, 19],
  [T_BOUNTY_CNT, 2, 214],
];
const rows = TASKS.map(([condType, times, jump], i) => ({
  ID: i + 1,
  levelMin: 1,
  levelMax: 999,
  condType,
  condParam: [times],
  awardObjID: [MONEY.CARDS],
  awardObjNum: [10],
  score: 20,
  code: `task_${condType}`,
  jump,
  order: i + 1,
}));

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

// The Twelve Lamps: tasks that lead through the game, and what a lit lamp gives.

import { GROWTH } from '../../src/rules/growth';
import { idle, stageAt, stageId, TOP_LEVEL } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { table } from '../schema';
import { range } from '../world/words';
import { isThere } from './obtainway';

const LAMPS: readonly Text[] = [
  ['门灯', 'Gate Lamp'],
  ['灶灯', 'Kitchen Lamp'],
  ['井灯', 'Well Lamp'],
  ['桥灯', 'Bridge Lamp'],
  ['渡灯', 'Ferry Lamp'],
  ['书灯', 'Reading Lamp'],
  ['市灯', 'Market Lamp'],
  ['山灯', 'Hill Lamp'],
  ['雪灯', 'Snow Lamp'],
  ['塔灯', 'Tower Lamp'],
  ['海灯', 'Sea Lamp'],
  ['心灯', 'Heart Lamp'],
];
/** Each lamp has six levels: Attack, HP, the two Defences, Damage Resist, Damage Bonus. */
const EFFECTS = [1, 2, 3, 4, 105, 106];
const STEPS = EFFECTS.length;
const RATE = 25;

const [CARDS, INGOTS, WHETSTONES, COINS] = [45002, 43501, 40571, 43001];
const [IDLING, TOWER, GEAR, TRAVEL] = [3, 7, 201, 204];
const [STAGE, FLOOR, RECRUITS, ENHANCED, LEVEL] = [101, 301, 804, 901, 1302];

/** The tasks of row r fit the level at which it falls due: a stage, a level, recruits, and by turns gear or the tower, if there is one. */
function row(r: number) {
  const lamp = Math.ceil(r / STEPS);
  const step = (r - 1) % STEPS;
  const level = Math.round(GROWTH.lamps.opens + ((TOP_LEVEL - GROWTH.lamps.opens) * r) / GROWTH.lamps.rows);
  const gain = GROWTH.lamps.gives(STEPS * lamp)[Math.min(2, step)]! - GROWTH.lamps.gives(STEPS * (lamp - 1))[Math.min(2, step)]!;
  const last = r % 2 || !isThere(TOWER) ? [ENHANCED, 10 + 5 * r, GEAR] : [FLOOR, Math.max(1, 2 * (level - 12)), TOWER];
  return {
    ID: 1000 * lamp + step + 1,
    name: LAMPS[lamp - 1],
    godID: lamp,
    godLv: step + 1,
    effectType: EFFECTS[step],
    effectValue: EFFECTS[step] > 100 ? RATE : Math.round(gain),
    taskType1: STAGE,
    taskValue1: [stageId(5 * Math.floor(stageAt(level) / 5))],
    obtainWay1: TRAVEL,
    taskReward1: CARDS,
    rewardNum1: 10,
    taskType2: LEVEL,
    taskValue2: [level],
    obtainWay2: IDLING,
    taskReward2: INGOTS,
    rewardNum2: 10,
    taskType3: RECRUITS,
    taskValue3: [20 + 10 * r],
    obtainWay3: IDLING,
    taskReward3: WHETSTONES,
    rewardNum3: 50,
    taskType4: last[0],
    taskValue4: [last[1]],
    obtainWay4: last[2],
    taskReward4: COINS,
    rewardNum4: Math.round(30 * idle(level).coins),
  };
}
const rows = range(GROWTH.lamps.rows).map(row);

const godtask = table(
  'godtask',
  {
    ID: 'int',
    godID: 'int',
    godLv: 'int',
    taskType1: 'int',
    taskType2: 'int',
    taskType3: 'int',
    taskType4: 'int',
    taskValue1: 'intarray',
    taskValue2: 'intarray',
    taskValue3: 'intarray',
    taskValue4: 'intarray',
    taskReward1: 'int',
    taskReward2: 'int',
    taskReward3: 'int',
    taskReward4: 'int',
    rewardNum1: 'int',
    rewardNum2: 'int',
    rewardNum3: 'int',
    rewardNum4: 'int',
    effectType: 'int',
    effectValue: 'number',
    name: 'text',
    godIcon: 'string',
    obtainWay1: 'int',
    obtainWay2: 'int',
    obtainWay3: 'int',
    obtainWay4: 'int',
  },
  rows,
);
export default godtask;
declare module '../schema' {
  interface Tables {
    godtask: typeof godtask;
  }
}

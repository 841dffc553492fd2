// The Twelve Lamps: tasks that lead through the game, and what a lit lamp gives.
import { GROWTH } from '../../src/rules/growth';
import { idle, stageAt, stageId, TOP_LEVEL } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { table } from '../schema';
import { MONEY } from '../world/money';
import { range } from '../world/words';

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

const { CARDS, INGOTS, WHETSTONES, COINS, FAVOURS } = MONEY;
const [IDLING, TOWER, GEAR, TRAVEL] = [3, 7, 201, 204];
const [STAGE, FLOOR, RECRUITS, ENHANCED, MASTERY, LEVEL] = [101, 301, 804, 901, 903, 1302];

type Task = readonly [kind: number, target: number, way: number];
type PaidTask = readonly [task: Task, reward: number, count: number];
const clear = (stage: number): Task => [STAGE, stageId(stage), TRAVEL];
const reach = (level: number): Task => [LEVEL, level, IDLING];
const recruit = (visitors: number): Task => [RECRUITS, visitors, IDLING];
const enhance = (times: number): Task => [ENHANCED, times, GEAR];
/** A task for a Mastery, not for a count of enhancements: gear allows only so many, and those done before the task began wouldn't count. */
const master = (mastery: number): Task => [MASTERY, mastery, GEAR];
const climb = (floor: number): Task => [FLOOR, floor, TOWER];

/**
 * The first lamp leads through the first hour, in steps of a minute or two at first; the idle screen shows them in this order.
 * The Favours for the first sixteen visitors fill the Card Box, which then recruits by itself.
 */
// biome-ignore format: a level of the lamp on each line
const FIRST_LAMP: readonly (readonly PaidTask[])[] = [
  [[clear(2), CARDS, 10], [recruit(6), FAVOURS, 5], [clear(5), COINS, 1500], [enhance(1), WHETSTONES, 50]],
  [[recruit(10), FAVOURS, 15], [clear(10), CARDS, 10], [reach(5), INGOTS, 10], [clear(15), COINS, 2000]],
  [[recruit(15), FAVOURS, 10], [clear(20), CARDS, 10], [reach(7), INGOTS, 10], [clear(25), WHETSTONES, 50]],
  [[recruit(25), WHETSTONES, 50], [enhance(4), COINS, 3000], [clear(35), CARDS, 10], [reach(10), INGOTS, 10]],
  [[recruit(40), WHETSTONES, 50], [clear(45), CARDS, 10], [reach(13), INGOTS, 10], [climb(2), COINS, 5000]],
  [[recruit(60), WHETSTONES, 50], [clear(60), CARDS, 10], [reach(17), INGOTS, 10], [climb(8), COINS, 8000]],
];

/** The level that the stages and floors of the tasks are made for, as a share of the player's: his strength follows his level by a few days. */
const BEHIND = 0.9;

/** The tasks of row r fit the level at which it falls due: a stage, a level, recruits, and by turns gear or the tower. */
function tasksOf(r: number): readonly PaidTask[] {
  const level = Math.round(GROWTH.lamps.opens + ((TOP_LEVEL - GROWTH.lamps.opens) * r) / GROWTH.lamps.rows);
  const strength = Math.round(BEHIND * level);
  return [
    [clear(5 * Math.floor(stageAt(strength) / 5)), CARDS, 10],
    [reach(level), INGOTS, 10],
    [recruit(20 + 10 * r), WHETSTONES, 50],
    [r % 2 ? master(Math.floor(0.15 * level)) : climb(2 * (strength - 12)), COINS, Math.round(30 * idle(level).coins)],
  ];
}

const columnsOf = ([[kind, target, way], reward, count]: PaidTask, n: number) => ({
  [`taskType${n}`]: kind,
  [`taskValue${n}`]: [target],
  [`obtainWay${n}`]: way,
  [`taskReward${n}`]: reward,
  [`rewardNum${n}`]: count,
});

function row(r: number) {
  const lamp = Math.ceil(r / STEPS);
  const step = (r - 1) % STEPS;
  const gain = GROWTH.lamps.gives(STEPS * lamp)[Math.min(2, step)]! - GROWTH.lamps.gives(STEPS * (lamp - 1))[Math.min(2, step)]!;
  return {
    ID: 1000 * lamp + step + 1,
    name: LAMPS[lamp - 1],
    godID: lamp,
    godLv: step + 1,
    effectType: EFFECTS[step],
    effectValue: EFFECTS[step] > 100 ? RATE : Math.round(gain),
    ...Object.fromEntries((FIRST_LAMP[r - 1] ?? tasksOf(r)).flatMap((task, i) => Object.entries(columnsOf(task, i + 1)))),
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

// First Week: three tabs of tasks and a bargain for each day, and boxes for a share of the tasks.
import { constants as K } from '../../src/rules/constants';
import { stageId } from '../../src/rules/pacing';
import type { Text } from '../schema';
import { range } from '../world/words';
import { WAY } from './ladders';
import { columns, eventRows, numberedRows, type Pay, type RowOf, shares } from './rows';

/** The stages that a usual player has reached at the start and after each day, less a little. */
const STAGES = [10, 100, 135, 165, 195, 220, 245, 270];
const LEVELS = [6, 27, 33, 39, 45, 51, 57, 63];
const thirds = (marks: readonly number[], day: number) => range(3).map(n => Math.round(marks[day - 1] + (n * (marks[day] - marks[day - 1])) / 3));

type Task = readonly [condType: number, condParam: number[], jump: number];
interface Tab {
  name: Text;
  pay: Parameters<typeof shares>[1];
  tasks(day: number): Task[];
}
const TABS: readonly Tab[] = [
  { name: ['赶路', 'Road'], pay: { coins: 0.6 }, tasks: day => thirds(STAGES, day).map(stage => [K.T_BATTLE_LEVEL, [stageId(stage)], WAY.TRAVEL]) },
  { name: ['境界', 'Realm'], pay: { cards: 0.28 }, tasks: day => thirds(LEVELS, day).map(level => [K.T_OWER_LEVEL, [level], WAY.IDLING]) },
  {
    name: ['家务', 'Chores'],
    pay: { whetstones: 0.6 },
    tasks: day => [
      [K.T_PET_ALL_CALL_CNT, [150 * day], WAY.IDLING],
      [K.T_EQUIP_STRONG_CNT, [10 * day], WAY.GEAR],
      [K.T_QUICKBATTLE_CNT, [day], WAY.IDLING],
    ],
  },
  // no task: its two numbers are the price in Ingots, and what that was before
  { name: ['半价', 'Half Price'], pay: { coins: 1, whetstones: 1 }, tasks: () => [[0, [15, 30], 0]] },
];
/** The shares of Ingots and of Cards in each box. */
const BOXES = [
  [2, 1],
  [2, 1],
  [3, 2],
  [3, 2],
  [4, 3],
];

export const firstWeek = eventRows(level => {
  const rows = range(7).flatMap(day =>
    TABS.flatMap(({ name, pay, tasks }, i) => {
      const goods: Pay = shares(LEVELS[day], pay);
      const [showIcon] = shares(level, TABS[(day - 1) % 3].pay)[0];
      const ofTab = { day, tag: i + 1, tagName: name, vipLv: 0, showIcon, ...columns(goods, 'awardObjID', 'awardObjNum') };
      return tasks(day).map(([condType, condParam, jump], n) => ({ ID: 10_000 * day + 100 * (i + 1) + n + 1, condType, condParam, jump, ...ofTab }));
    }),
  );
  return {
    cases: Object.fromEntries(rows.map(row => [row.ID, row])),
    extra: numberedRows(BOXES.map(([ingots, cards], i) => ({ progress: 20 * (i + 1), ...columns(shares(level, { ingots, cards }), 'rewardID', 'rewardNum') }))),
  };
});
export type SevenRow = RowOf<typeof firstWeek>;
export type SevenBoxRow = RowOf<typeof firstWeek, 'extra'>;

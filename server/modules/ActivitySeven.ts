/*
 * Runs an event whose rows open day by day and are either tasks to fulfil or goods to buy. Both
 * end up in state.tasks under their row ID, tasks from the start and goods once bought. The share
 * of finished tasks opens the boxes in the extra rows. Claims and purchases pass through openRow,
 * which holds back rows of later days, and what was earned but not taken is listed as owed.
 */
import type { Pay } from '../../content/events/rows';
import { firstWeek } from '../../content/events/sevenday';
import type { TaskState } from '../../content/protocol/ActivityAchieve';
import type { ById } from '../../content/records';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { type Player, refuse, serverModule } from '../frame';
import { payIngots } from '../shared/allowances';
import { dayOf } from '../shared/calendar';
import { marked, taskList } from '../shared/claims';
import { recordsOf } from '../shared/eventnews';
import { eventType, type Run } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { OPEN, soFar, TAKEN } from '../shared/tasks';
import { vipLevel } from './Topup';

type Rows = ReturnType<typeof firstWeek>;
/**
 * boxes has the numbers of those already opened.
 */
type Week = Run<{ tasks: ById<TaskState>; boxes: number[] }, Rows>;

const payOf = (row: object): Pay => goodsOf(row, 'awardObjID', 'awardObjNum');
const inBox = (box: object): Pay => goodsOf(box, 'rewardID', 'rewardNum');
/**
 * Tells the shared task code where a row keeps its kind, its demand and its pay.
 */
const list = taskList((row: Rows['cases'][string]) => [row.condType, row.condParam[0]], payOf);
/** The rows that are tasks; those without a condType are goods for sale. */
const tasksIn = (rows: Rows) => Object.values(rows.cases).filter(row => row.condType);

function percentOf({ state, rows }: Week): number {
  const tasks = tasksIn(rows);
  // A task counts as soon as it is no longer OPEN, claimed or not, so claiming doesn't move the
  // percentage. Bought goods are left out. Rounded down: 2 of 3 tasks give 66.
  return Math.floor((100 * tasks.filter(({ ID }) => state.tasks[ID].s !== OPEN).length) / tasks.length);
}

function openRow(p: Player, { rows, from }: Week, id: number) {
  const row = rows.cases[id] ?? refuse('common_game_praram');
  // The day on which the run began is day 1. Begun on day 100 and asked on day 102, rows up to day
  // 3 are open and one of day 4 is refused.
  if (row.day > dayOf(p.now) - dayOf(from) + 1) refuse('activity_reward_not_reached');
  return row;
}

/** First Week. Its tasks count all that the player has done since he began. */
const week = eventType<Week['state'], Rows>(EVENT.FIRST_WEEK, {
  rows: firstWeek,
  fresh: p => ({
    tasks: Object.fromEntries(tasksIn(firstWeek(1, 0)).map(({ ID, condType, condParam }) => [ID, soFar(p, condType, condParam[0])])),
    boxes: [],
  }),
  record: (_p, run) => ({ sevenDB: { data: run.state.tasks, award: marked(run.state.boxes), percent: percentOf(run) } }),
  deed: list.deed,
  owed: run => [
    ...list.owed(run),
    ...Object.values(run.rows.extra).flatMap(box => (box.progress <= percentOf(run) && !run.state.boxes.includes(box.number_1) ? inBox(box) : [])),
  ],
});

/** The event of the first seven days. */
serverModule('ActivitySeven', {
  login: p => p.push.ActivitySeven.onSetSevenDB({ sevenDB: recordsOf(p).sevenDB }),
  requests: {
    takeAward(p, actID, id) {
      const run = week(p, actID);
      p.push.ActivitySeven.onTakeAward(list.claim(p, run, openRow(p, run, id).ID));
    },
    buyHalf(p, actID, id) {
      const run = week(p, actID);
      const row = openRow(p, run, id);
      if (row.condType) refuse('activity_seven_award_buy_type');
      // Goods have no entry until they are bought, so any entry means that they were.
      if (run.state.tasks[id]) refuse('activity_seven_award_buy_dup');
      if (vipLevel(p) < row.vipLv) refuse('activity_vip_buy_level');
      // For goods, condParam[0] is the price; for tasks the same column is the demand.
      payIngots(p, row.condParam[0]);
      // This entry is what refuses a second purchase. Being no task, the row doesn't change the
      // percentage.
      run.state.tasks[id] = { v: 0, s: TAKEN };
      p.push.ActivitySeven.onBuyHalf({ dropData: give(p, payOf(row)) });
    },
    progressAward(p, actID, id) {
      const run = week(p, actID);
      const box = run.rows.extra[id] ?? refuse('common_game_praram');
      // Opening a box uses nothing up, so several boxes can be taken at the same percentage, each
      // once.
      mustBeDue(percentOf(run) >= box.progress, run.state.boxes.includes(id));
      run.state.boxes.push(id);
      p.push.ActivitySeven.onProgressAward({ dropData: give(p, inBox(box)) });
    },
  },
});

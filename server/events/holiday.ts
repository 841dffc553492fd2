// The holiday draw, and the three events that its pop-up opens: tasks, a shop and a ranking.
import { POINTS_A_DRAW } from '../../content/events/fair';
import { bestAppetite, COMPLIMENT, type HolidayTaskRow, INGOTS_A_TALLY, kitchenDuty, longTable, TALLY, takeHome } from '../../content/events/holiday';
import { digits } from '../../content/events/rows';
import type { TaskState } from '../../content/protocol/ActivityAchieve';
import type { ById } from '../../content/records';
import { MONEY } from '../../content/world/money';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { TALLIES_A_DRAW } from '../../src/rules/fair';
import { refuse } from '../frame';
import { eventBoard } from '../shared/eventranks';
import { eventType } from '../shared/events';
import { byPoints, drawLots, mustBeDrawing, mustBeDue } from '../shared/fair';
import { give, take } from '../shared/holdings';
import { begin, proceed, READY, TAKEN } from '../shared/tasks';
import { asCount } from '../shared/values';

/** The draws that the tasks of one run pay for. */
const FREE_DRAWS = 42;
const MOST_BOUGHT = 99_999;

/**
 * Kept in a constant because the ranking at the end of the file takes its score from this event's
 * state.
 */
const table = eventType(EVENT.LONG_TABLE, {
  rows: longTable,
  /** points: all that were won, also those that are spent. */
  fresh: () => ({ points: 0 }),
  ready: { mid: (_p, { state }) => void (state.points = 110), full: (_p, { state }) => void (state.points = 180) },
  requests: {
    spinPointsGacha(p, run, isTen) {
      const times = isTen ? 10 : 1;
      mustBeDrawing(p, run);
      // Taken before points are added and lots are drawn. Ten draws cost ten times TALLIES_A_DRAW
      // and bring ten times POINTS_A_DRAW.
      take(p, { [TALLY]: TALLIES_A_DRAW * times });
      run.state.points += POINTS_A_DRAW * times;
      const prizes = drawLots(p, run.rows.lots, times);
      // Each prize is paired with its own gift of Compliments. Together these equal the points
      // just added, but Compliments can be spent in the shop while points keep growing.
      p.push.ActivityDaily.onSpinPointsGacha({ actId: run.id, dropList: prizes.map(prize => [prize, give(p, { [COMPLIMENT]: POINTS_A_DRAW })[0]]) });
    },
    buyPointsGachaCoins(p, run, num) {
      mustBeDrawing(p, run);
      take(p, { [MONEY.INGOTS]: INGOTS_A_TALLY * asCount(num, MOST_BOUGHT) });
      p.push.ActivityDaily.onBuyPointsGachaCoins({ dropData: give(p, { [TALLY]: num }) });
    },
  },
  leftovers: [TALLY, COMPLIMENT],
});

const payOf = (task: HolidayTaskRow) => goodsOf(task, 'rewardID', 'rewardNum');

/** Kitchen Duty: a task counts from its day on, and stays open after that day. */
eventType(EVENT.KITCHEN_DUTY, {
  rows: kitchenDuty,
  // Holds an entry for a task only once its day has come; until then deeds pass it by and a claim
  // is refused.
  fresh: (): ById<TaskState> => ({}),
  record: (_p, { state }) => ({ activityDB: state }),
  midnight(p, { state, rows }) {
    // unlockTime is compared as a number with the digits of the present date, so both must be
    // written in the same form. A task that has begun keeps its progress, as ??= fills only
    // missing entries.
    for (const { ID, unlockTime, mssionDescID, missionProb } of Object.values(rows.cases))
      if (unlockTime <= Number(digits(p.now))) state[ID] ??= begin(p, mssionDescID, missionProb);
  },
  deed(_p, { state, rows }, kind, count, value) {
    // Several tasks may wait for the same kind of deed, and one deed moves all of them that are
    // open.
    for (const { ID, mssionDescID, missionProb } of Object.values(rows.cases))
      if (mssionDescID === kind && state[ID]) state[ID] = proceed(state[ID], kind, missionProb, count, value);
  },
  ready: {
    full(_p, { state, rows }) {
      const [first, second] = Object.values(rows.cases);
      state[first.ID] = { v: first.missionProb, s: READY };
      state[second.ID] = { v: second.missionProb, s: TAKEN };
    },
  },
  requests: {
    takeMissionReward(p, { state, rows }, id) {
      // An id without an entry is neither ready nor taken and is refused here, so the next line
      // can rely on state[id].
      mustBeDue(state[id]?.s === READY, state[id]?.s === TAKEN);
      state[id].s = TAKEN;
      p.push.ActivityDaily.onTakeMissionReward({ dropData: give(p, payOf(rows.cases[id])) });
    },
  },
  // Tasks still under way are owed nothing, and those taken were paid by the request.
  owed: ({ state, rows }) => Object.values(rows.cases).flatMap(task => (state[task.ID]?.s === READY ? payOf(task) : [])),
});

/** Take Home, the shop: the save counts what was bought, the client is told what is left; both by number_1. */
eventType(EVENT.TAKE_HOME, {
  rows: takeHome,
  fresh: (): ById<number> => ({}),
  record: (_p, { state, rows }) => ({
    activityDB: Object.fromEntries(Object.values(rows.cases).map(({ number_1, limit }) => [number_1, limit - (state[number_1] ?? 0)])),
  }),
  ready: { full: (_p, { state }) => Object.assign(state, { 2: 1, 5: 2 }) },
  requests: {
    pointsExchange(p, { state, rows }, id) {
      const row = rows.cases[id] ?? refuse('common_game_praram');
      state[id] = (state[id] ?? 0) + 1;
      // The count already includes this purchase: with a limit of 2, the second passes and the
      // third, counted as 3, is refused.
      if (state[id] > row.limit) refuse('activity_exchange_max');
      take(p, { [COMPLIMENT]: row.CostNum });
      p.push.ActivityDaily.onPointsExchange({ dropData: give(p, goodsOf(row)) });
    },
  },
});

eventType<object, ReturnType<typeof bestAppetite>>(EVENT.BEST_APPETITE, {
  rows: bestAppetite,
  // The ranking stores nothing of its own. Its score is read from the draw's state, and a player
  // without a run of the draw scores 0.
  fresh: () => ({}),
  ranks: { ...byPoints(66, FREE_DRAWS), score: p => table.find(p)?.state.points ?? 0 },
  requests: {
    getPointsRankList(p, run) {
      const { rows, mine } = eventBoard(p, run);
      // The board speaks of score, but the reply calls it points, both here and for the player's
      // own place.
      const rankList = rows.map(({ rank, roleID, name, face, frame, lvl, score }) => ({ rank, roleID, name, face, frame, lvl, points: score }));
      p.push.ActivityDaily.onGetPointsRankList({ personal: { rank: mine.rank, points: mine.score }, rankList });
    },
  },
});

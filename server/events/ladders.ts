// Ladders: rows that are claimed once a counter has reached them.
import {
  type CountRow,
  errands,
  feedTheCrew,
  helloGift,
  hotSoup,
  itAddsUp,
  type LevelRow,
  type LoginDays,
  levelGifts,
  loginDays,
  paidAtOnce,
  type TopupRow,
} from '../../content/events/ladders';
import type { RowsAt } from '../../content/events/rows';
import { housewarming } from '../../content/events/signin';
import { todaysOil } from '../../content/events/topupgifts';
import type { ById } from '../../content/records';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT, type EventType } from '../../src/rules/events';
import { type Player, refuse } from '../frame';
import { dayOf } from '../shared/calendar';
import { type Climb, climb, counting, ladder, marked, noTasks, taskList } from '../shared/claims';
import { sendOwed } from '../shared/eventruns';
import { eventType } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { notAfter } from '../shared/spans';
import { TAKEN } from '../shared/tasks';

/** Login days. leaves: it goes when all are claimed. */
function loginGifts(tp: EventType, rows: RowsAt<{ cases: ById<{ number: number }> }>, leaves: boolean): void {
  eventType(tp, {
    rows,
    fresh: (): LoginDays => ({ day: 0, take: [] }),
    record: (_p, { state }) => ({ activityDB: state }),
    // The day goes on growing past the last row; claims and debts compare with >= and are not
    // troubled by that.
    midnight: (_p, { state }) => void state.day++,
    ready: {
      mid: (_p, { state }) => Object.assign(state, { day: 3, take: [1] }),
      full: (_p, { state }) => Object.assign(state, { day: 5, take: [1, 2] }),
    },
    requests: {
      takeLoginGift(p, { state, rows }, day) {
        const row = rows.cases[day];
        // A day without a row, such as 0, gets the same refusal as one that is still to come. This
        // check stands before the one for a repeat.
        if (!row || state.day < row.number) refuse('activity_login_gift_day');
        if (state.take.includes(day)) refuse('activity_login_gift_dup');
        state.take.push(day);
        p.push.ActivityDaily.onTakeLoginGift({ dropData: give(p, goodsOf(row)) });
      },
    },
    // Comparing lengths is enough because a day can't enter take twice.
    isDone: ({ state, rows }) => leaves && state.take.length === Object.keys(rows.cases).length,
    // On day 3 with only day 1 claimed, days 2 and 3 are owed. Claims are stored by the key of the
    // row and looked up here by its number, so the two must agree.
    owed: ({ state, rows }) => Object.values(rows.cases).flatMap(row => (row.number <= state.day && !state.take.includes(row.number) ? goodsOf(row) : [])),
  });
}
loginGifts(EVENT.DROP_BY, loginDays, false);
loginGifts(EVENT.HOUSEWARMING, housewarming, true);

/** Single top-ups of exactly an amount. complete: how many there were, by amount; awardNum: the claims, by row. */
eventType(EVENT.PAID_AT_ONCE, {
  rows: paidAtOnce,
  fresh: (): Record<'complete' | 'awardNum', ById<number>> => ({ complete: {}, awardNum: {} }),
  record: (_p, { state }) => ({ activityDB: state }),
  deed(_p, { state: { complete }, rows }, kind, _count, yuan) {
    // The amount must match a row exactly: where no row asks for that sum, the top-up counts for
    // nothing.
    const row = kind === constants.T_CHARGE_ONCE && Object.values(rows.cases).find(row => row.Recharge_number === yuan);
    // Capped at number_of_times, so top-ups beyond what the row pays for leave no debt behind.
    if (row) complete[yuan] = Math.min(row.number_of_times, (complete[yuan] ?? 0) + 1);
  },
  ready: { full: (_p, { state }) => void (state.complete[6] = 1) },
  requests: {
    takeTopupOnceAward(p, { state: { complete, awardNum }, rows }, id) {
      const row = rows.cases[id] ?? refuse('common_game_praram');
      const claimed = awardNum[id] ?? 0;
      // Each top-up allows one claim. With one top-up of 6, the first claim passes as 1 > 0; the
      // second fails as 1 > 1, and counts as not reached as long as the row allows more. An amount
      // that was never paid is undefined, and that comparison is false too.
      mustBeDue(complete[row.Recharge_number] > claimed, claimed >= row.number_of_times);
      awardNum[id] = claimed + 1;
      p.push.ActivityDaily.onTakeTopupOnceAward({ dropData: give(p, goodsOf(row)) });
    },
  },
  // Repeats the goods of a row for each top-up not yet claimed: two made and one claimed leave one
  // set.
  owed: ({ state: { complete, awardNum }, rows }) =>
    Object.values(rows.cases).flatMap(row =>
      Array.from({ length: (complete[row.Recharge_number] ?? 0) - (awardNum[row.number_1] ?? 0) }, () => goodsOf(row)).flat(),
    ),
});

const sums = ladder((row: TopupRow) => row.Recharge_number);
/** All top-ups of the run, or of each day. */
function topupSums(tp: EventType, rows: typeof itAddsUp, isDaily: boolean): void {
  eventType<Climb, ReturnType<typeof rows>>(tp, {
    rows,
    fresh: () => climb(),
    record: (_p, { state }) => ({ activityDB: { accu: state.have, awardNum: marked(state.taken) } }),
    deed: counting(constants.T_CHARGE_ALL),
    // The sum of the whole run is left alone. The daily one first sends what was reached and not
    // claimed, then starts again from zero; the other way round, the debts would be gone before
    // they were read.
    midnight(p, run) {
      if (!isDaily) return;
      sendOwed(p, sums.owed(run));
      // Written into the existing state object, so whoever holds the run sees the new values.
      Object.assign(run.state, climb());
    },
    ready: { full: (_p, { state }) => void (state.have = 12) },
    requests: { takeTopupAccuAward: (p, run, id) => p.push.ActivityDaily.onTakeTopupAccuAward(sums.claim(p, run, id)) },
    owed: sums.owed,
  });
}
topupSums(EVENT.IT_ADDS_UP, itAddsUp, false);
topupSums(EVENT.TODAYS_OIL, todaysOil, true);

const chores = taskList((row: CountRow) => [row.type, row.number]);
eventType(EVENT.FEED_THE_CREW, {
  rows: feedTheCrew,
  fresh: noTasks,
  // awardNum becomes 1 only for a task that was taken. One that is ready and one still under way
  // both go out as 0 and differ by accu.
  record: (_p, { state }) => ({
    activityDB: Object.fromEntries(Object.entries(state.tasks).map(([key, { v, s }]) => [key, { accu: v, awardNum: Number(s === TAKEN) }])),
  }),
  deed: chores.deed,
  ready: { full: (p, run) => chores.deed(p, run, constants.T_PET_ALL_CALL_CNT, 150, 0) },
  requests: { takeJoinTimeAward: (p, run, id) => p.push.ActivityDaily.onTakeJoinTimeAward(chores.claim(p, run, id)) },
  owed: chores.owed,
});

/**
 * The counter here is the player's level, and the goods stand in the rewardID and rewardNum fields
 * of the row.
 */
const levels = ladder(
  (row: LevelRow) => row.level,
  row => goodsOf(row, 'rewardID', 'rewardNum'),
);
eventType<Climb, ReturnType<typeof levelGifts>>(EVENT.STEP_BY_STEP, {
  rows: levelGifts,
  // Starts from the level the player already has, so levels gained before the run count at once.
  fresh: (p: Player) => climb(p.my.Player.level),
  record: (_p, { state }) => ({ activityDB: { level: state.have, take: marked(state.taken) } }),
  deed: counting(constants.T_OWER_LEVEL),
  ready: { mid: (_p, { state }) => void state.taken.push(10, 20, 30, 40, 50) },
  requests: { takeRoleLevelGift: (p, run, level) => p.push.ActivityDaily.onTakeRoleLevelGift(levels.claim(p, run, level)) },
  isDone: levels.isDone,
});

const tasksDone = ladder((row: CountRow) => row.number);
eventType<Climb, ReturnType<typeof errands>>(EVENT.ERRANDS, {
  rows: errands,
  fresh: () => climb(),
  // The claimed ids go out as a plain list, unlike in the ladders above, which pass them through
  // marked.
  record: (_p, { state }) => ({ activityDB: { accu: state.have, awardNum: state.taken } }),
  deed: counting(constants.T_DAILY_TASK_CNT),
  ready: { mid: (_p, { state }) => void (state.have = 6), full: (_p, { state }) => Object.assign(state, { have: 20, taken: [1] }) },
  requests: { getReward_Tp133: (p, run, id) => p.push.ActivityDaily.onGetReward_Tp133(tasksDone.claim(p, run, id)) },
  owed: tasksDone.owed,
});

/** A gift that is claimed once. */
eventType(EVENT.HELLO_GIFT, {
  rows: helloGift,
  fresh: () => ({ pickFlag: 0 }),
  record: (_p, { state }) => ({ activityDB: state }),
  requests: {
    getReward_Tp131(p, { state, rows }, id) {
      // One flag serves the whole gift: a claim of any row closes the others too. An id without a
      // row is refused before the flag is set.
      mustBeDue(id in rows.cases, state.pickFlag === 1);
      state.pickFlag = 1;
      p.push.ActivityDaily.onGetReward_Tp131({ dropData: give(p, goodsOf(rows.cases[id])) });
    },
  },
  // The claim itself ends the event for this player, as nothing else is left in it.
  isDone: ({ state }) => state.pickFlag === 1,
});

/** A gift that is claimed once a day. */
eventType(EVENT.HOT_SOUP, {
  rows: hotSoup,
  // The time of the last claim; 0 stands for none yet.
  fresh: () => ({ pickTIme: 0 }),
  record: (_p, { state }) => ({ activityDB: state }),
  // A claim time later than the present would block the gift until that day had passed, so it is
  // held against p.now when the clock is set.
  clockSet: (p, { state }) => notAfter(p.now, state, 'pickTIme'),
  requests: {
    getReward_Tp132(p, { state, rows }, id) {
      // Compares days and not hours passed: a claim late on one day doesn't delay the next day's.
      // A claim from the same day or a later one counts as taken.
      mustBeDue(id in rows.cases, dayOf(state.pickTIme) >= dayOf(p.now));
      state.pickTIme = p.now;
      p.push.ActivityDaily.onGetReward_Tp132({ dropData: give(p, goodsOf(rows.cases[id])) });
    },
  },
});

// Funds: bought once, they pay step by step.
import {
  type GrowthRow,
  growthFund,
  MERIT_A_TASK,
  type MoneyBackRow,
  meritBook,
  moneyBack,
  moneyJar,
  type TrackRow,
  type Tracks,
  towerFund,
  trialsFund,
} from '../../content/events/funds';
import type { Pay } from '../../content/events/rows';
import type { ById, Drop } from '../../content/records';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { JAR_DAYS } from '../../src/rules/gifts';
import { type Order, type Player, refuse } from '../frame';
import { dayOf, startOf } from '../shared/calendar';
import { type Climb, climb, counting, ladder, marked } from '../shared/claims';
import { eventType, mustCost, type Run } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { notAfter } from '../shared/spans';
import { soFar } from '../shared/tasks';

/** Buys a fund. The purchase gives no goods itself: it makes the steps claimable. */
function unlock(_p: Player, { state, rows }: Run<{ isBought: boolean }, { cases: ById<object>; extra: { 1: { cost: number } } }>, order: Order): Pay {
  // Price and earlier purchase are checked before anything is changed.
  mustCost(order, rows.extra[1].cost);
  if (state.isBought) refuse('activity_fund_already');
  state.isBought = true;
  return [];
}

// ---- a free and a paid track ----

/** awardNum: for each step, on how many of the two tracks it is claimed. */
interface TrackState {
  /**
   * Progress so far; a step is reached when this is at least its itemNum.
   */
  have: number;
  isBought: boolean;
  awardNum: ById<number>;
}
type TrackRun = Run<TrackState, ReturnType<Tracks>>;
/**
 * Tracks open from the free one on, so the number also tells where to stop in the list of tracks.
 */
const openTracks = ({ isBought }: TrackState): number => (isBought ? 2 : 1);
/**
 * Cuts out the tracks that are open but not claimed. If the free track was claimed and the fund
 * bought later, slice(1, 2) leaves the paid goods alone. Without a purchase slice(1, 1) is empty,
 * and so is slice(2, 2) once both are claimed.
 */
const dueOf = (state: TrackState, row: TrackRow): Pay =>
  [goodsOf(row, 'rewardID', 'rewardNum'), goodsOf(row, 'buyRewardID', 'buyRewardNum')].slice(state.awardNum[row.number_1] ?? 0, openTracks(state)).flat();

function claimStep(p: Player, { state, rows }: TrackRun, id: number): { dropData: Drop[] } {
  const row = rows.cases[id] ?? refuse('common_game_praram');
  const goods = dueOf(state, row);
  // A step that is reached but has no goods left counts as taken. The goods must be worked out
  // before the next line marks the step, or they would come out empty.
  mustBeDue(state.have >= row.itemNum, !goods.length);
  // Marks as many tracks as are open now, so a later purchase makes the paid one claimable by the
  // same request.
  state.awardNum[id] = openTracks(state);
  return { dropData: give(p, goods) };
}

const tracks = {
  record: (_p: Player, { state }: TrackRun) => ({ activityDB: { state: Number(state.isBought), accu: state.have, awardNum: state.awardNum } }),
  sells: unlock,
  // What was reached but not claimed. It uses the same dueOf as a claim, so goods already taken
  // are not owed again.
  owed: ({ state, rows }: TrackRun) => Object.values(rows.cases).flatMap(row => (state.have >= row.itemNum ? dueOf(state, row) : [])),
};
/** A fund without an end: it also counts what was done before it began, and ends when both tracks are claimed. */
const forEver = (kind: number) => ({
  ...tracks,
  // Infinity puts no limit on what was done before, so an old player can have several steps
  // reached from the start.
  fresh: (p: Player): TrackState => ({ have: soFar(p, kind, Infinity).v, isBought: false, awardNum: {} }),
  deed: counting(kind),
  // A step with just its free track claimed has 1, which keeps the fund open for a purchase.
  isDone: ({ state, rows }: TrackRun) => Object.keys(rows.cases).every(id => state.awardNum[id] === 2),
});

eventType<TrackState, ReturnType<Tracks>>(EVENT.TOWER_FUND, {
  ...forEver(constants.T_TOWER_LEVEL),
  rows: towerFund,
  requests: { takeBuyFund: (p, run, id) => p.push.ActivityDaily.onTakeBuyFund(claimStep(p, run, id)) },
});
eventType<TrackState, ReturnType<Tracks>>(EVENT.TRIALS_FUND, {
  ...forEver(constants.T_TRIAL_CNT),
  rows: trialsFund,
  requests: { takeConditionMapFund: (p, run, id) => p.push.ActivityDaily.onTakeConditionMapFund(claimStep(p, run, id)) },
});
// Unlike the two funds above, the book starts from 0 and has no isDone of its own.
eventType<TrackState, ReturnType<Tracks>>(EVENT.MERIT_BOOK, {
  ...tracks,
  rows: meritBook,
  fresh: (): TrackState => ({ have: 0, isBought: false, awardNum: {} }),
  deed: counting(constants.T_DAILY_TASK_CNT, MERIT_A_TASK),
  ready: {
    // The free track of step 1 is claimed and the book not bought. If he buys it, the paid goods
    // of that step become due.
    mid: (_p, { state }) => Object.assign(state, { have: 190, awardNum: { 1: 1 } }),
    full: (_p, { state }) => Object.assign(state, { have: 350, awardNum: { 1: 1, 2: 1 } }),
  },
  requests: { takeBountyToken: (p, run, id) => p.push.ActivityDaily.onTakeBountyToken(claimStep(p, run, id)) },
});

// ---- one track ----

const growth = ladder(
  (row: GrowthRow) => row.condParam[0],
  row => goodsOf(row, 'reward', 'num'),
);
eventType<Climb & { isBought: boolean }, ReturnType<typeof growthFund>>(EVENT.GROWTH_FUND, {
  rows: growthFund,
  // Starts from the level he has, so steps below it are reached at once.
  fresh: p => ({ ...climb(p.my.Player.level), isBought: false }),
  // The client gets the purchase as a list of prices paid, empty before he has bought.
  record: (_p, { state, rows }) => ({ activityDB: { buy: state.isBought ? [rows.extra[1].cost] : [], fund: state.have, fundRebate: marked(state.taken) } }),
  deed: counting(constants.T_OWER_LEVEL),
  sells: unlock,
  ready: { full: (_p, { state }) => Object.assign(state, { isBought: true, taken: [1, 2] }) },
  requests: {
    takeFundRebate(p, run, id) {
      // Levels are counted without the fund, so a step may be reached long before. This check is
      // what keeps it closed until the purchase.
      if (!run.state.isBought) refuse('activity_fund_none');
      p.push.ActivityDaily.onTakeFundRebate(growth.claim(p, run, id));
    },
  },
  isDone: growth.isDone,
});

const loginDays = ladder((row: MoneyBackRow) => row.condParam);
const isSpent = ({ state, rows }: Run<{ spent: number }, ReturnType<typeof moneyBack>>) => state.spent >= rows.extra[1].costNum;
/** Money Back: unlocked by spending Ingots; the login days before that count, too. */
eventType<Climb & { spent: number }, ReturnType<typeof moneyBack>>(EVENT.MONEY_BACK, {
  rows: moneyBack,
  fresh: () => ({ ...climb(), spent: 0 }),
  record: (_p, { state }) => ({ activityDB: { accu: state.spent, value: state.have, reward: marked(state.taken) } }),
  // One more day at each midnight, whether or not the Ingots have been spent. The void drops the
  // number that the increment would return.
  midnight: (_p, { state }) => void state.have++,
  deed(_p, { state }, kind, count, item) {
    // Buying other goods doesn't count: both the kind of deed and the item must match.
    if (kind === constants.T_ITEM_BUY_CNT && item === constants.ITEM_DIAMOND) state.spent += count;
  },
  ready: { full: (_p, { state }) => Object.assign(state, { spent: 500, have: 3, taken: [1] }) },
  requests: {
    takeCostFundRebate(p, run, id) {
      // Reaching the days is not enough; the spending comes first, and the ladder then checks the
      // day and whether it was taken.
      if (!isSpent(run)) refuse('activity_reward_not_reached');
      p.push.ActivityDaily.onTakeCostFundRebate(loginDays.claim(p, run, id));
    },
  },
  // The same condition holds for what is owed: someone who spent too little gets nothing for his
  // login days.
  owed: run => (isSpent(run) ? loginDays.owed(run) : []),
});

/** Money Jar: starts at the midnight before the purchase, since the client counts days of 24 hours from there. */
eventType(EVENT.MONEY_JAR, {
  rows: moneyJar,
  // In both fields 0 stands for no time: no jar is running, or nothing was claimed yet.
  fresh: () => ({ buy_time: 0, reward_time: 0 }),
  record: (_p, { state }) => ({ activityDB: state }),
  // A claim dated after the present would block new claims until that day, and a later purchase
  // would give a day below 1. The purchase is held to midnight, since it is kept as the start of a
  // day.
  clockSet(p, { state }) {
    notAfter(p.now, state, 'reward_time');
    notAfter(startOf(dayOf(p.now)), state, 'buy_time');
  },
  midnight(p, { state }) {
    // Setting the time back to 0 ends the jar and lets him buy another.
    if (state.buy_time && dayOf(p.now) - dayOf(state.buy_time) >= JAR_DAYS) state.buy_time = 0;
  },
  sells(p, { state, rows }, order) {
    mustCost(order, rows.extra[1].cost);
    if (state.buy_time) refuse('activity_fund_already');
    state.buy_time = startOf(dayOf(p.now));
    return [];
  },
  ready: { full: (p, { state }) => void (state.buy_time = startOf(dayOf(p.now) - 4)) },
  requests: {
    // the day is the server's, whichever the client names
    takeMonthFund(p, { state, rows }) {
      if (!state.buy_time) refuse('activity_fund_none');
      // The day of the purchase is day 1: bought four days ago, the jar pays row 5. Beyond the
      // table there is no row, and the next line refuses before its goods are read.
      const row = rows.cases[dayOf(p.now) - dayOf(state.buy_time) + 1];
      mustBeDue(!!row, dayOf(state.reward_time) >= dayOf(p.now));
      // The time of the claim closes the jar for the rest of this day, not for 24 hours.
      state.reward_time = p.now;
      p.push.ActivityDaily.onTakeMonthFund({ dropData: give(p, goodsOf(row)) });
    },
  },
});

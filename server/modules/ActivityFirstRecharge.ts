/*
 * Gives goods for purchases on two pages of three days each: one page is earned by a single large
 * payment, the other by the sum of all. Payments come in as deeds, or are looked up at midnight,
 * and paid notes the day on which a page was earned. From that day on daysOf unlocks one more row
 * a day, and both the record for the client and the claim rely on it.
 */
import { firstPurchase } from '../../content/events/topupgifts';
import type { ById } from '../../content/records';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { type Player, serverModule } from '../frame';
import { dayOf } from '../shared/calendar';
import { recordsOf } from '../shared/eventnews';
import { eventType, type Run } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { notAfter } from '../shared/spans';

const PAGE = { SINGLE: 1, SUM: 2 };
const DAYS = [1, 2, 3];

/** since: by page, the day on which it was earned. taken: the rows that are claimed. */
type Gift = Run<{ accu: number; since: ById<number>; taken: number[] }, ReturnType<typeof firstPurchase>>;
/**
 * Rows are numbered through both pages: page 1 has 1 to 3, and page 2, day 1 is 3 * 1 + 1 = 4.
 */
const rowID = (page: number, day: number): number => DAYS.length * (page - 1) + day;

function paid(p: Player, { state, rows }: Gift, page: number, yuan: number): void {
  // The day 1 row holds the demand for its whole page. ??= keeps the first day, so later payments
  // don't start the three days again.
  if (yuan >= rows.cases[rowID(page, 1)].Recharge_number) state.since[page] ??= dayOf(p.now);
}
/** The days of a page that have been reached, each with 1 when claimed and 0 when not. */
const daysOf = (p: Player, { state }: Gift, page: number): ById<number> =>
  Object.fromEntries(DAYS.filter(day => state.since[page] + day - 1 <= dayOf(p.now)).map(day => [day, Number(state.taken.includes(rowID(page, day)))]));

const gift = eventType(EVENT.FIRST_PURCHASE, {
  rows: firstPurchase,
  // Starts from what has been paid in total so far, not from 0.
  fresh: (p): Gift['state'] => ({ accu: p.my.Topup.paid, since: {}, taken: [] }),
  record: (p, run) => ({ firstGiftDB: { accu: run.state.accu, singleNum: daysOf(p, run, PAGE.SINGLE), accuNum: daysOf(p, run, PAGE.SUM) } }),
  clockSet: (p, { state }) => notAfter(dayOf(p.now), state.since, PAGE.SINGLE, PAGE.SUM),
  // what he has paid before his level opened the gift counts, too
  midnight(p, run) {
    paid(p, run, PAGE.SINGLE, p.my.ActivityAchieve.deeds[constants.T_CHARGE_ONCE]?.[1] ?? 0);
    paid(p, run, PAGE.SUM, run.state.accu);
  },
  deed(p, run, kind, count, value) {
    if (kind === constants.T_CHARGE_ONCE) paid(p, run, PAGE.SINGLE, value);
    // Adds the payment to the sum before comparing it, so the payment that reaches the demand
    // earns the page at once.
    if (kind === constants.T_CHARGE_ALL) paid(p, run, PAGE.SUM, (run.state.accu += count));
  },
  ready: { full: (p, { state }) => Object.assign(state, { accu: 6, since: { [PAGE.SINGLE]: dayOf(p.now) - 1 }, taken: [1] }) },
  // Done only when each row of both pages is claimed.
  isDone: ({ state, rows }) => state.taken.length === Object.keys(rows.cases).length,
});

/** Gifts for the first purchases. */
serverModule('ActivityFirstRecharge', {
  login: p => p.push.ActivityFirstRecharge.onSetFirstRechargeDB(recordsOf(p).firstGiftDB),
  requests: {
    query: p => p.push.ActivityFirstRecharge.onQuery({}),
    reward(p, actID, page, day) {
      const run = gift(p, actID);
      // 0 is due, 1 is claimed, undefined is not reached. Earned on day 100 and asked on day 101,
      // days 1 and 2 are there and day 3 (102) is missing. For a page not earned, the sum is NaN
      // and no day passes.
      const claimed = daysOf(p, run, page)[day];
      mustBeDue(claimed === 0, claimed === 1);
      run.state.taken.push(rowID(page, day));
      p.push.ActivityFirstRecharge.onReward({ dropData: give(p, goodsOf(run.rows.cases[rowID(page, day)])) });
    },
  },
});

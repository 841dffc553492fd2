// The Month Card and the Big Card. Any top-up counts towards both; what is paid while one runs counts towards its next period.
import { type CardRows, monthCard, superCard } from '../../content/events/cards';
import type { RowsAt } from '../../content/events/rows';
import type { MonthCard } from '../../content/protocol/ActivityDaily';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT, type EventType } from '../../src/rules/events';
import { CARD, CARD_DAYS } from '../../src/rules/monthcards';
import { type Player, refuse } from '../frame';
import { dayOf, startOf } from '../shared/calendar';
import { eventType, type Run } from '../shared/events';
import { give } from '../shared/holdings';
import { notAfter } from '../shared/spans';

/** What the ready-made accounts have topped up: enough for one card, and for both. */
const PAID_BY = { mid: 30, full: 98 };

function card(tp: EventType, number: number, rows: RowsAt<CardRows>): void {
  const daysPassed = (p: Player, { actDay }: MonthCard) => dayOf(p.now) - dayOf(actDay);

  /** Ends a card that is over and starts one that is paid for. It starts with the day, since the client counts days of 24 hours from there. */
  function settle(p: Player, { state, rows }: Run<MonthCard, CardRows>): void {
    const { cost } = rows.cases[number];
    if (state.actDay && daysPassed(p, state) >= CARD_DAYS) Object.assign(state, { actDay: 0, total: state.total - cost });
    if (!state.actDay && state.total >= cost) state.actDay = startOf(dayOf(p.now));
  }
  function pay(p: Player, run: Run<MonthCard, CardRows>, yuan: number): void {
    run.state.total += yuan;
    settle(p, run);
  }

  eventType(tp, {
    rows,
    // what he has paid before his level opened the cards counts, too
    fresh: (p): MonthCard => ({ total: p.my.Topup.paid, actDay: 0, useDay: 0 }),
    record: (_p, { state }) => ({ monthDB: { [number]: state } }),
    clockSet(p, { state }) {
      notAfter(p.now, state, 'useDay');
      notAfter(startOf(dayOf(p.now)), state, 'actDay');
    },
    midnight: settle,
    deed(p, run, kind, count) {
      if (kind === constants.T_CHARGE_ALL) pay(p, run, count);
    },
    ready: { mid: (p, run) => pay(p, run, PAID_BY.mid), full: (p, run) => pay(p, run, PAID_BY.full) },
    requests: {
      takeMonthCardAward(p, { state, rows }, mcID) {
        if (mcID !== number || !state.actDay) refuse('activity_mcard_not_exist');
        if (state.useDay && dayOf(state.useDay) >= dayOf(p.now)) refuse('activity_mcard_dup');
        const row = rows.extra[daysPassed(p, state) + 1] ?? refuse('activity_mcard_expire');
        state.useDay = p.now;
        p.push.ActivityDaily.onTakeMonthCardAward({ dropData: give(p, goodsOf(row)) });
      },
    },
  });
}

card(EVENT.MONTH_CARD, CARD.MONTH, monthCard);
card(EVENT.BIG_CARD, CARD.SUPER, superCard);

// Exchanges: goods for Ingots or tickets. The state is how often each row was taken.
import { farGoods, lastPrices, ticketBooth } from '../../content/events/exchanges';
import type { ById } from '../../content/records';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT, type EventType } from '../../src/rules/events';
import { refuse } from '../frame';
import { eventType } from '../shared/events';
import { give, take } from '../shared/holdings';

function exchange(tp: EventType, rows: typeof lastPrices): void {
  eventType(tp, {
    rows,
    // A row that was not taken yet has no entry, which is read as 0 below.
    fresh: (): ById<number> => ({}),
    record: (_p, { state }) => ({ activityDB: state }),
    ready: { full: (_p, { state }) => void (state[2] = 1) },
    requests: {
      exchangeObject(p, { state, rows }, id, choose) {
        const row = rows.cases[id] ?? refuse('common_game_praram');
        // A row without a choice gives all its goods. An optional one gives just the goods whose
        // id the player named, so a wrong id leaves the list empty and is refused next.
        const goods = goodsOf(row).filter(([objectID]) => !row.optional || objectID === choose);
        if (!goods.length) refuse('activity_join_choose');
        state[id] = (state[id] ?? 0) + 1;
        // The count already includes this exchange: with a limit of 1, the second try makes it 2
        // and is refused before the price is taken.
        if (state[id] > row.number_of_times) refuse('activity_exchange_max');
        take(p, { [row.costID]: row.realCostNum });
        p.push.ActivityDaily.onExchangeObject({ dropData: give(p, goods) });
      },
    },
  });
}
exchange(EVENT.LAST_PRICES, lastPrices);
exchange(EVENT.FAR_GOODS, farGoods);
exchange(EVENT.TICKET_BOOTH, ticketBooth);

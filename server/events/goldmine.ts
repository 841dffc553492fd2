// The gold mine: some digs a day are free, more cost Ingots and bring more.
import { goldMine } from '../../content/events/goldmine';
import { ADVERT } from '../../src/rules/adverts';
import { COST_COUNT_TYPE } from '../../src/rules/constants';
import { EVENT } from '../../src/rules/events';
import { FREE_DIGS } from '../../src/rules/gifts';
import { refuse } from '../frame';
import { payIngots, priceOf, vipOf } from '../shared/allowances';
import { eventType } from '../shared/events';
import { give } from '../shared/holdings';

eventType(EVENT.GOLD_MINE, {
  rows: goldMine,
  fresh: () => ({ digNum: 0 }),
  // Only digNum is kept; the other three fields are sent as 0 each time.
  record: (_p, { state }) => ({ goldMineDB: { ...state, digTime: 0, digRound: 0, digAccu: 0 } }),
  midnight: (_p, { state }) => void (state.digNum = 0),
  requests: {
    digGoldMine(p, { state, rows }) {
      // Zero or less means a free dig. With three free digs, the third gives 0 and the fourth
      // gives 1. That number is checked against the allowance, sets the price and picks the rows
      // that pay.
      const nthPaid = ++state.digNum - FREE_DIGS;
      if (nthPaid > vipOf(p).moneyTreeBuyTimes) refuse('activity_goldmine_max');
      if (nthPaid > 0) payIngots(p, priceOf(COST_COUNT_TYPE.GLOD_MINE, nthPaid));
      // Comes after the payment, so a dig that can't be paid for brings nothing.
      p.push.ActivityDaily.onDigGoldMine({ dropData: give(p, nthPaid > 0 ? rows.paid : rows.free) });
    },
  },
  adverts: { [ADVERT.GOLD_MINE_DIG]: (_p, { rows }) => rows.free },
});

// The daily check-in.
import { checkIn } from '../../content/events/signin';
import { ADVERT } from '../../src/rules/adverts';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { SIGN_CYCLE, signState } from '../../src/rules/gifts';
import { refuse } from '../frame';
import { sendOwed } from '../shared/eventruns';
import { eventType } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { notAfter } from '../shared/spans';

eventType(EVENT.CHECK_IN, {
  rows: checkIn,
  /** doubled: the last check-in that an advert has paid again. */
  fresh: () => ({ checkNormal: 0, normalTime: 0, dayAward: [] as number[], doubled: 0 }),
  record: (_p, { state }) => ({ activityDB: state }),
  // Keeps the time of the last check-in from lying in the future after the clock has been put
  // back.
  clockSet: (p, { state }) => notAfter(p.now, state, 'normalTime'),
  ready: {
    mid: (_p, { state }) => void (state.checkNormal = 7),
    full: (_p, { state }) => Object.assign(state, { checkNormal: 44, dayAward: [1] }),
  },
  requests: {
    checkNormal(p, { state, rows }) {
      const { isOpen, signed } = signState(state, p.now);
      if (!isOpen) refuse('activity_check_dup');
      // checkNormal counts on over all cycles, so a multiple of SIGN_CYCLE means that this
      // check-in opens a new one. Rewards of the finished cycle that he hasn't claimed are sent to
      // him first, because clearing dayAward makes them claimable anew. The test for 0 skips the
      // very first check-in.
      if (state.checkNormal && state.checkNormal % SIGN_CYCLE === 0) {
        sendOwed(
          p,
          Object.values(rows.extra).flatMap(row => (state.dayAward.includes(row.number_1) ? [] : goodsOf(row))),
        );
        state.dayAward = [];
      }
      state.checkNormal++;
      state.normalTime = p.now;
      // signed was read before the count went up, so today's row is the one after it.
      p.push.ActivityDaily.onCheckNormal({ dropData: give(p, goodsOf(rows.cases[signed + 1])) });
    },
    dayNormalReward(p, { state, rows }, id) {
      const row = rows.extra[id] ?? refuse('common_game_praram');
      // dayAward holds the row ids claimed in this cycle, so each is paid once a cycle.
      mustBeDue(signState(state, p.now).signed >= row.number_days, state.dayAward.includes(id));
      state.dayAward.push(id);
      p.push.ActivityDaily.onDayNormalReward({ dropData: give(p, goodsOf(row)) });
    },
  },
  adverts: {
    [ADVERT.CHECK_IN_AGAIN](p, { state, rows }) {
      const { isOpen, signed } = signState(state, p.now);
      // The advert needs a check-in that is already made. doubled keeps the count at which it last
      // paid: after paying at 5 it is refused until the next check-in makes the count 6.
      mustBeDue(!isOpen, !isOpen && state.doubled === state.checkNormal);
      state.doubled = state.checkNormal;
      // Here signed already includes the check-in, so its row is read without adding 1.
      return goodsOf(rows.cases[signed]);
    },
  },
});

/*
 * Runs an event in which each spin wins a slot that isn't won yet, so the slots can run out.
 * Midnights and charges add spins to the state, `turn` uses them up one by one, and `reward` pays
 * the chest once the slots are full. From the same state `owed` works out what unused spins and an
 * unclaimed chest are still worth.
 */
import { SPINS_A_DAY, turningLamp, YUAN_A_SPIN } from '../../content/events/turntable';
import { pick } from '../../src/rules/chance';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { TURN_SLOTS } from '../../src/rules/fair';
import { refuse, serverModule } from '../frame';
import { dayOf } from '../shared/calendar';
import { recordsOf } from '../shared/eventnews';
import { eventType } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';

type Rows = ReturnType<typeof turningLamp>;
const chest = (rows: Rows) => goodsOf(rows.extra[1], 'reward', 'num');
const slotsLeft = ({ award }: { award: readonly number[] }, rows: Rows) => Object.values(rows.cases).filter(({ number }) => !award.includes(number));

const lamp = eventType(EVENT.TURNING_LAMP, {
  rows: turningLamp,
  /** paid: yuan that haven't become a spin yet. */
  fresh: () => ({ num: 0, award: [] as number[], lastAward: 0, paid: 0 }),
  record: (_p, { state: { num, award, lastAward } }) => ({ turnDB: { num, award, lastAward, firstTime: 0 } }),
  midnight: (_p, { state }, days) => void (state.num += SPINS_A_DAY * days),
  deed(_p, { state }, kind, yuan) {
    if (kind !== constants.T_CHARGE_ALL) return;
    // Must run before the next line, which overwrites `paid`. If a spin cost 100 yuan, 70 left
    // over and a charge of 150 would make two spins and leave 20.
    state.num += Math.floor((state.paid + yuan) / YUAN_A_SPIN);
    state.paid = (state.paid + yuan) % YUAN_A_SPIN;
  },
  ready: {
    mid: (_p, { state }) => Object.assign(state, { award: [3, 10] }),
    full: (_p, { state }) => Object.assign(state, { num: 10, award: [2, 3, 7, 9, 12, 14] }),
  },
  /** Spins that are left win the next slots, and the last slot the chest. Those of the days since the player was here are his, too. */
  owed({ state, rows, until, day = Number.POSITIVE_INFINITY }) {
    // Counts the days after `day` and before that of `until`: for 16 and 20 these are 17 to 19, so
    // three. Without `day` the difference is minus infinity, which Math.max turns into 0.
    const spins = state.num + SPINS_A_DAY * Math.max(0, dayOf(until) - 1 - day);
    const won = slotsLeft(state, rows).slice(0, spins);
    const isAllWon = state.award.length + won.length >= TURN_SLOTS;
    return [...won.map(({ reward, num }) => [reward, num] as const), ...(isAllWon && !state.lastAward ? chest(rows) : [])];
  },
});

/** The turntable: each spin wins a slot that wasn't won before. */
serverModule('ActivityTurn', {
  login: p => p.push.ActivityTurn.onSetTurnDB(recordsOf(p).turnDB),
  requests: {
    query: p => p.push.ActivityTurn.onQuery({}),
    turn(p, actID) {
      const { state, rows } = lamp(p, actID);
      const left = slotsLeft(state, rows);
      if (!left.length) refuse('activity_nothing_left');
      if (state.num < 1) refuse('drawItems_count_not_enough');
      const { number, reward, num } = pick(left, p.random);
      // Both refusals stand above, so a spin is spent only when there is a slot to win.
      state.num--;
      state.award.push(number);
      p.push.ActivityTurn.onTurn({ caseID: number, dropData: give(p, { [reward]: num }) });
    },
    reward(p, actID) {
      const { state, rows } = lamp(p, actID);
      mustBeDue(state.award.length >= TURN_SLOTS, !!state.lastAward);
      // This also keeps `owed` from counting the chest a second time.
      state.lastAward = 1;
      p.push.ActivityTurn.onReward({ dropData: give(p, chest(rows)) });
    },
  },
});

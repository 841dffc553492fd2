// A gift for topping up on several days. Each row is claimed again for a multiple of its amount.
import type { Pay } from '../../content/events/rows';
import { oilEveryDay, type TopupDaysRow } from '../../content/events/topupgifts';
import type { ById } from '../../content/records';
import { range } from '../../content/world/words';
import { constants } from '../../src/rules/constants';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { topupDays } from '../../src/rules/gifts';
import { refuse } from '../frame';
import { dayOf } from '../shared/calendar';
import { eventType } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';

/** topup: yuan, by the run's day. received: claims, by the days that their row asks for. */
type State = Record<'topup' | 'received', ById<number>>;

const isEarned = ({ topup }: State, row: TopupDaysRow, claimed: number) => topupDays(topup, row.Recharge_number, claimed) >= row.day_num;
const payOf = (row: TopupDaysRow, place: number): Pay => (row.optional ? [goodsOf(row)[place - 1] ?? refuse('activity_join_choose')] : goodsOf(row));

eventType(EVENT.OIL_EVERY_DAY, {
  rows: oilEveryDay,
  fresh: (): State => ({ topup: {}, received: {} }),
  record: (_p, { state }) => ({ activityDB: state }),
  deed(p, { state: { topup }, from }, kind, yuan) {
    const day = dayOf(p.now) - dayOf(from) + 1;
    if (kind === constants.T_CHARGE_ALL) topup[day] = (topup[day] ?? 0) + yuan;
  },
  ready: { full: (_p, { state }) => void (state.topup = { 1: 6, 2: 1, 3: 1 }) },
  requests: {
    takeTopupAccuSignInReward(p, { state, rows }, days, place) {
      const row = Object.values(rows.cases).find(({ day_num }) => day_num === days) ?? refuse('common_game_praram');
      const claimed = state.received[days] ?? 0;
      mustBeDue(isEarned(state, row, claimed), claimed >= row.number_of_times);
      state.received[days] = claimed + 1;
      p.push.ActivityDaily.onTakeTopupAccuSignInReward({ dropData: give(p, payOf(row, place)) });
    },
  },
  // where the player hasn't chosen a reward, the letter brings the first option
  owed: ({ state, rows }) =>
    Object.values(rows.cases).flatMap(row =>
      range(row.number_of_times, 0)
        .slice(state.received[row.day_num] ?? 0)
        .flatMap(claimed => (isEarned(state, row, claimed) ? payOf(row, 1) : [])),
    ),
});

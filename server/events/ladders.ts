// Ladders: rows that are claimed once a counter has reached them.
import { type LoginDays, loginDays } from '../../content/events/ladders';
import { goodsOf } from '../../src/rules/eventgoods';
import { refuse } from '../frame';
import { eventType } from '../shared/events';
import { give } from '../shared/holdings';

/** Login days. */
eventType(2, {
  rows: loginDays,
  fresh: (): LoginDays => ({ day: 0, take: [] }),
  record: (_p, { state }) => ({ activityDB: state }),
  midnight: (_p, { state }) => void state.day++,
  ready: {
    mid: (_p, { state }) => Object.assign(state, { day: 3, take: [1] }),
    full: (_p, { state }) => Object.assign(state, { day: 5, take: [1, 2] }),
  },
  requests: {
    takeLoginGift(p, { state, rows }, day) {
      const row = rows.cases[day];
      if (!row || state.day < row.number) refuse('activity_login_gift_day');
      if (state.take.includes(day)) refuse('activity_login_gift_dup');
      state.take.push(day);
      p.push.ActivityDaily.onTakeLoginGift({ dropData: give(p, goodsOf(row)) });
    },
  },
  owed: ({ state, rows }) => Object.values(rows.cases).flatMap(row => (row.number <= state.day && !state.take.includes(row.number) ? goodsOf(row) : [])),
});

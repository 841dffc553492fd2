// Sharing the game. Only the channel knows whether somebody has, so each report counts once and pays little.
import { askTheClerk, bringAFriend, forShortcut, type ShareRow, sendWord, teaHouse } from '../../content/events/sharing';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT, type EventType } from '../../src/rules/events';
import { SHARE_REWARD, SHARING_CHANNELS } from '../../src/rules/gifts';
import { type Player, refuse } from '../frame';
import { dayOf, hasAll } from '../shared/calendar';
import { climb, ladder } from '../shared/claims';
import { eventType } from '../shared/events';
import { mustBeDue } from '../shared/fair';
import { give } from '../shared/holdings';
import { person } from '../shared/people';

/** Only where the channel offers sharing can it be paid; the account full has every event. */
const isFor = (p: Player): boolean => SHARING_CHANNELS.includes(p.channel?.id ?? 0) || hasAll(p);

const totals = ladder((row: ShareRow) => row.condParam);

eventType(EVENT.SEND_WORD, {
  rows: sendWord,
  isFor,
  fresh: () => ({ ...climb(), dailyCount: 0, dailyRewardCount: 0 }),
  record: (_p, { state: { have, taken, ...today } }) => ({ activityDB: { ...today, totalCount: have, totalRewardList: taken } }),
  midnight: (_p, { state }) => Object.assign(state, { dailyCount: 0, dailyRewardCount: 0 }),
  ready: { full: (_p, { state }) => Object.assign(state, { have: 7, dailyCount: 1 }) },
  requests: {
    h5Share(p, { state }) {
      state.dailyCount++;
      state.have++;
      p.push.ActivityDaily.onH5Share({});
    },
    h5ShareReward(p, { state, rows }) {
      mustBeDue(state.dailyCount > state.dailyRewardCount, state.dailyRewardCount >= rows.extra[1].daily_number);
      state.dailyRewardCount++;
      p.push.ActivityDaily.onH5ShareReward({ dropData: give(p, goodsOf(rows.cases[1])) });
    },
    h5ShareTotalReward(p, run, id) {
      if (run.rows.cases[id]?.reward_type !== SHARE_REWARD.TOTAL) refuse('common_game_praram');
      p.push.ActivityDaily.onH5ShareTotalReward(totals.claim(p, run, id));
    },
  },
});

const invitations = eventType(EVENT.BRING_A_FRIEND, {
  rows: bringAFriend,
  isFor,
  fresh: () => climb(),
  record: (_p, { state }) => ({ activityDB: { totalCount: state.have, totalRewardList: state.taken } }),
  ready: { full: (_p, { state }) => void (state.have = 2) },
  requests: { h5ShareFriendsReward: (p, run, id) => p.push.ActivityDaily.onH5ShareFriendsReward(totals.claim(p, run, id)) },
});

/** A new player names who has invited him: once, and on his first day. He needs no run of the event himself. */
export function nameInviter(p: Player, actID: number, code: string): void {
  const mine = p.my.ActivityDaily;
  const inviter = person(p, Number(code)).player;
  if (!isFor(p) || !inviter || inviter.id === p.id || mine.invitedBy || dayOf(p.my.Player.createTime) !== dayOf(p.now))
    refuse('activity_promotaion_code_error');
  mine.invitedBy = inviter.id;
  invitations(inviter, actID).state.have++;
  p.push.ActivityDaily.onH5ShareFriends(actID);
}

/** A reward for adding the game to the favourites or the desktop. count: how often that counts as reported. */
function shortcut(tp: EventType, count: number): void {
  eventType(tp, {
    rows: forShortcut,
    isFor,
    fresh: () => ({ count, get_flag: 0 }),
    record: (_p, { state }) => ({ activityDB: state }),
    requests: {
      h5Collector(p, { state }) {
        state.count = 1;
        p.push.ActivityDaily.onH5Collector({});
      },
      h5CollectorReward(p, { state, rows }) {
        mustBeDue(state.count > 0, state.get_flag > 0);
        state.get_flag = 1;
        p.push.ActivityDaily.onH5CollectorReward({ dropData: give(p, goodsOf(rows.cases[1])) });
      },
    },
    isDone: ({ state }) => state.get_flag > 0,
  });
}
shortcut(EVENT.REMEMBER_US, 0);
// no channel reports a shortcut on the desktop
shortcut(EVENT.DOOR_LAMP, 1);

eventType(EVENT.TEA_HOUSE, {
  rows: teaHouse,
  isFor,
  fresh: () => ({ dailyRewardCount: 0 }),
  record: (_p, { state }) => ({ activityDB: state }),
  midnight: (_p, { state }) => void (state.dailyRewardCount = 0),
  requests: {
    gameCircles(p, { state, rows }) {
      mustBeDue(true, state.dailyRewardCount > 0);
      state.dailyRewardCount++;
      p.push.ActivityDaily.onGameCircles({ dropData: give(p, goodsOf(rows.cases[1])) });
    },
  },
});

/** The page with the support's contact. */
eventType(EVENT.ASK_THE_CLERK, { rows: askTheClerk, fresh: () => ({}) });

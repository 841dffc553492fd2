/*
 * Runs an event in which tickets buy draws and each draw adds points to the score in the run's
 * state. That score does three jobs: it opens the boxes among the extra rows, it decides what is
 * still owed, and it is the measure of the ranking. The event type describes the run and its
 * leftovers, while the requests fetch the run through it and change its state in place.
 */
import { POINTS_A_DRAW } from '../../content/events/fair';
import { type LotteryRecord, luckyDip } from '../../content/events/lottery';
import type { DrawRank } from '../../content/protocol/ActivityDraw';
import { goodsOf } from '../../src/rules/eventgoods';
import { EVENT } from '../../src/rules/events';
import { REWARD_ROW } from '../../src/rules/fair';
import { refuse, serverModule } from '../frame';
import { eventBoard } from '../shared/eventranks';
import { eventType } from '../shared/events';
import { byPoints, drawLots, mustBeDue, TICKETS_A_WEEK, takeTickets, timesOf } from '../shared/fair';
import { give } from '../shared/holdings';

/**
 * The extra rows can hold other reward types too, so whoever looks for boxes goes through here.
 */
const boxesOf = (rows: ReturnType<typeof luckyDip>) => Object.values(rows.extra).filter(row => row.rewardType === REWARD_ROW.BOX);

const lottery = eventType<LotteryRecord, ReturnType<typeof luckyDip>>(EVENT.LUCKY_DIP, {
  rows: luckyDip,
  fresh: () => ({ score: 0, rewarded: [] }),
  record: (_p, { state }) => ({ activityDB: state }),
  ready: {
    mid: (_p, { state }) => Object.assign(state, { score: 30 }),
    full: (_p, { state }) => Object.assign(state, { score: 160, rewarded: [1] }),
  },
  // Boxes that were reached but not opened. At a score of 160 with rewarded [1], that is each box
  // but number 1 whose param1 is at most 160.
  owed: ({ state, rows }) => boxesOf(rows).flatMap(box => (box.param1 <= state.score && !state.rewarded.includes(box.number_1) ? goodsOf(box) : [])),
  ranks: { ...byPoints(37, TICKETS_A_WEEK), score: (_p, { state }) => state.score },
});

/** The token lottery: draws bring points, points open boxes and decide a rank. */
serverModule('ActivityDraw', {
  requests: {
    draw(p, actID, ten) {
      const { state, rows } = lottery(p, actID);
      const times = timesOf(ten);
      // Tickets are taken before points are added, so a refusal here leaves the score alone.
      takeTickets(p, times);
      state.score += POINTS_A_DRAW * times;
      p.push.ActivityDraw.onDrawDropData({ dropData: drawLots(p, rows.lots, times) });
    },
    takeScoreReward(p, actID, number) {
      const { state, rows } = lottery(p, actID);
      const box = boxesOf(rows).find(({ number_1 }) => number_1 === number) ?? refuse('common_game_praram');
      // First whether the score reaches the box, then whether it has been opened before.
      mustBeDue(state.score >= box.param1, state.rewarded.includes(number));
      state.rewarded.push(number);
      p.push.ActivityDraw.onTakeScoreReward({ dropData: give(p, goodsOf(box)) });
    },
    getRank(p, actID) {
      const { rows, mine } = eventBoard(p, lottery(p, actID));
      // there is only one server, so the rows name none
      const entry = ({ rank, score, name, face, frame, roleID, lvl }: (typeof rows)[0]): DrawRank => ({
        rank,
        score,
        name,
        face,
        frame,
        roleId: roleID,
        lv: lvl,
        svrID: 0,
      });
      p.push.ActivityDraw.onGetRank({ myInfo: entry(mine), rankList: rows.map(entry) });
    },
  },
});

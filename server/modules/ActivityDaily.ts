import protocol, { type ActivityRecord } from '../../content/protocol/ActivityDaily';
import type { ById } from '../../content/records';
import { GIFT_CODES } from '../../content/world/giftcodes';
import { ADVERT } from '../../src/rules/adverts';
import { constants } from '../../src/rules/constants';
import { nameInviter } from '../events/sharing';
import { refuse, serverModule } from '../frame';
import { dayOf, startOf } from '../shared/calendar';
import { dailyRecord, sendEdition, sendProgress } from '../shared/eventnews';
import { beginRuns, endRuns, newDay, putRight } from '../shared/eventruns';
import { eventAdverts, eventRequests, running, type SavedRun } from '../shared/events';
import { give } from '../shared/holdings';
import { buyWeeklyPack, renewGifts, takeDailyGift } from '../shared/prestigegifts';

/** The age of the ready-made account mid, in days. */
const MID_DAY = 8;

/**
 * Keeps the player's runs of events and hands each what happens to it; their rules stand in server/events. Also hands out the gifts of prestige and redeems
 * gift codes.
 */
serverModule('ActivityDaily', {
  fresh: () => ({ runs: {}, edition: 0, actVipDB: { vipDaily: 0, vipDailyTime: 0, vipWeekly: [], vipWeeklyTime: 0 }, usedCodes: [] }),
  login: p => p.push.ActivityDaily.onSetDailyDB(dailyRecord(p)),
  changed(p, { edition, runs, actVipDB }, patch) {
    if (edition) sendEdition(p);
    else if (runs || actVipDB) sendProgress(p, Object.keys(patch.runs ?? {}).map(Number));
  },
  clockSet: putRight,
  midnight(p, nights) {
    renewGifts(p);
    newDay(p, nights);
  },
  worldMidnight: realm => endRuns(realm.everyone()),
  deed(p, kind, count, value) {
    // what fills a ready-made account before its first day counts in no event
    if (!p.my.ActivityDaily.edition) return;
    if (kind === constants.T_OWER_LEVEL) beginRuns(p);
    for (const { type, run } of running(p)) type.deed?.(p, run, kind, count, value);
  },
  sells(p, order) {
    const { type, run } = running(p).find(({ run }) => run.id === order.actID) ?? {};
    return run && type?.sells?.(p, run, order);
  },
  adverts: eventAdverts([ADVERT.GOLD_MINE_DIG, ADVERT.CHECK_IN_AGAIN]),
  ready: {
    mid(p) {
      p.my.ActivityDaily.readyAs = 'mid';
      p.my.Player.createTime = startOf(dayOf(p.now) - (MID_DAY - 1));
    },
    full: p => void (p.my.ActivityDaily.readyAs = 'full'),
  },
  requests: {
    ...eventRequests(Object.keys(protocol.requests)),
    h5ShareFriends: nameInviter,
    queryDailyDB(p) {
      p.push.ActivityDaily.onUpdateDailyDB(dailyRecord(p));
      p.push.ActivityDaily.onQueryDailyDB({});
    },
    queryActivityConfig(p) {
      sendEdition(p);
      p.push.ActivityDaily.onQueryActivityConfig({});
    },
    takeVipDailyAward: p => p.push.ActivityDaily.onTakeVipDailyAward({ dropData: takeDailyGift(p) }),
    buyVipWeeklyAward: (p, level) => p.push.ActivityDaily.onBuyVipWeeklyAward({ dropData: buyWeeklyPack(p, level) }),
    useGiftCode(p, giftCode) {
      const code = giftCode.toUpperCase();
      const { usedCodes } = p.my.ActivityDaily;
      if (!Object.hasOwn(GIFT_CODES, code)) refuse('activity_giftcode_invalid');
      if (usedCodes.includes(code)) refuse('activity_giftcode_state');
      usedCodes.push(code);
      p.push.ActivityDaily.onUseGiftCode({ dropData: give(p, GIFT_CODES[code]!) });
    },
  },
});

declare module '../frame' {
  interface Save {
    ActivityDaily: {
      /** The runs by event id. */
      runs: ById<SavedRun>;
      /** Rises whenever the client has to get everything anew; 0 before the player's first day. */
      edition: number;
      readyAs?: 'mid' | 'full';
      actVipDB: ActivityRecord['actVipDB'];
      /** Gift codes that this player has had. */
      usedCodes: string[];
      invitedBy?: number;
    };
  }
}

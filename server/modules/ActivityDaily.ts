import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import { GIFT_CODES } from '../../content/world/giftcodes';
import { refuse, serverModule } from '../frame';
import { give } from '../shared/holdings';

/** The player's progress in most events. */
serverModule('ActivityDaily', {
  fresh: () => ({
    actVipDB: { vipDaily: 0, vipDailyTime: 0, vipWeekly: [], vipWeeklyTime: 0 },
    goldMineDB: { digNum: 0, digTime: 0, digRound: 0, digAccu: 0 },
    activityDB: {},
    topupDB: {},
    monthDB: {},
    themeDB: {},
    limitedDB: {},
    limitedOnceDB: {},
    promotionDB: {},
    dailyDB: {},
    fundNum: 0,
    actExchange: {},
    openDay: 1,
    registerDay: 1,
    usedCodes: [],
  }),
  login(p) {
    const { usedCodes: _, ...record } = p.my.ActivityDaily;
    p.push.ActivityDaily.onSetDailyDB(record);
  },
  requests: {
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
    /** usedCodes: gift codes that this player has had. */
    ActivityDaily: ActivityRecord & { usedCodes: string[] };
  }
}

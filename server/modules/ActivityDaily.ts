import type { ActivityRecord } from '../../content/protocol/ActivityDaily';
import { serverModule } from '../frame';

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
  }),
  login(p) {
    p.push.ActivityDaily.onSetDailyDB(p.my.ActivityDaily);
  },
});

declare module '../frame' {
  interface Save {
    ActivityDaily: ActivityRecord;
  }
}

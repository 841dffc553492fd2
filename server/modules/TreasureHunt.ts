import type { HuntMap, HuntRecord } from '../../content/protocol/TreasureHunt';
import { serverModule } from '../frame';

/** The treasure hunt. */
serverModule('TreasureHunt', {
  fresh: () => ({
    maps: [],
    hunt: { item1: 0, item2: 0, recoverTime: 0, buyTimes: 0, dailyTask: { value: 0, rewardList: [] }, weekTask: { value: 0, taskId: 0 } },
  }),
  login(p) {
    p.push.TreasureHunt.onSetMapDataDB(p.my.TreasureHunt.maps);
    p.push.TreasureHunt.onSetTreasureHuntDB(p.my.TreasureHunt.hunt);
  },
});

declare module '../frame' {
  interface Save {
    TreasureHunt: { maps: HuntMap[]; hunt: HuntRecord };
  }
}

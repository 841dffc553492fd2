import type { DrawRecord } from '../../content/protocol/Recruit';
import { serverModule } from '../frame';

/** Draws by card. */
serverModule('Recruit', {
  fresh: () => ({ juniorFreeTime: 0, mediumFreeTime: 0, juniorFreeCount: 0, score: 0, itemCount: 0, treasureCount: 0 }),
  login(p) {
    p.push.Recruit.onSetDrawDB(p.my.Recruit);
  },
});

declare module '../frame' {
  interface Save {
    Recruit: DrawRecord;
  }
}

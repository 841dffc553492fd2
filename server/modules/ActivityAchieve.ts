import type { AchieveRecord } from '../../content/protocol/ActivityAchieve';
import { serverModule } from '../frame';

/** Achievements and their titles. */
serverModule('ActivityAchieve', {
  fresh: () => ({ level: 0, status: 1, data: {}, completed: [] }),
  login(p) {
    p.push.ActivityAchieve.onSetAchieveDB(p.my.ActivityAchieve);
  },
});

declare module '../frame' {
  interface Save {
    ActivityAchieve: AchieveRecord;
  }
}

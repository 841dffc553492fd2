import type { MissionRecord } from '../../content/protocol/ActivityMission';
import { serverModule } from '../frame';

/** Daily tasks. */
serverModule('ActivityMission', {
  fresh: p => ({ level: p.my.Player.level, score: 0, box: [], data: {} }),
  login(p) {
    p.push.ActivityMission.onSetMissionDB(p.my.ActivityMission);
  },
});

declare module '../frame' {
  interface Save {
    ActivityMission: MissionRecord;
  }
}

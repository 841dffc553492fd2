import type { IdleRecord } from '../../content/protocol/Onhook';
import { serverModule } from '../frame';

/** What idling brings. */
serverModule('Onhook', {
  fresh: p => ({ syncTime: p.now, boxTime: p.now, boxStatus: 0, speedNum: 0, freeNum: 0, startTime: p.now }),
  login(p) {
    p.push.Onhook.onSyncHookDB(p.my.Onhook);
  },
});

declare module '../frame' {
  interface Save {
    Onhook: IdleRecord;
  }
}

import type { DailyCopyRecord } from '../../content/protocol/DailyCopy';
import { serverModule } from '../frame';

/** Daily dungeons. */
serverModule('DailyCopy', {
  fresh: p => ({ dc_record: {}, buy_times: {}, record: {}, dc_time: new Date(p.now * 1000).getDay() || 7 }),
  login(p) {
    p.push.DailyCopy.onSetDailyCopyDB(p.my.DailyCopy);
  },
});

declare module '../frame' {
  interface Save {
    DailyCopy: DailyCopyRecord;
  }
}

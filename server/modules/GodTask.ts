import type { LampRecord } from '../../content/protocol/GodTask';
import { serverModule } from '../frame';

/** The chain of lamps and their tasks. */
serverModule('GodTask', {
  fresh: () => ({ godID: 1, godLv: 1, task: {} }),
  login(p) {
    p.push.GodTask.onSetGodTaskDB(p.my.GodTask);
  },
});

declare module '../frame' {
  interface Save {
    GodTask: LampRecord;
  }
}

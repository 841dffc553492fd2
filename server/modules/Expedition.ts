import type { ExpeditionRecord } from '../../content/protocol/Expedition';
import { serverModule } from '../frame';

/** The expedition. */
serverModule('Expedition', {
  fresh: p => ({ barrierID: 1, barrier: {}, buff: [], choose: [], refreshNum: 0, resetNum: 0, resetTime: p.now }),
  login(p) {
    p.push.Expedition.onSetExpeditionDB(p.my.Expedition);
  },
});

declare module '../frame' {
  interface Save {
    Expedition: ExpeditionRecord;
  }
}

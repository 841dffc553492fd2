import type { PeakState } from '../../content/protocol/ZhenFaCopy';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The Five Peaks, where formations are learnt. */
serverModule('ZhenFaCopy', {
  fresh: () => ({}),
  login(p) {
    p.push.ZhenFaCopy.onSetCopyDB(p.my.ZhenFaCopy);
  },
});

declare module '../frame' {
  interface Save {
    ZhenFaCopy: ById<PeakState>;
  }
}

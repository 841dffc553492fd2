import type { Maxim } from '../../content/protocol/HeartLaw';
import { serverModule } from '../frame';

/** Maxims that heroes follow. */
serverModule('HeartLaw', {
  fresh: () => ({ maxims: [] }),
  login(p) {
    p.push.HeartLaw.onSetHeartLawDB(p.my.HeartLaw.maxims);
  },
});

declare module '../frame' {
  interface Save {
    HeartLaw: { maxims: Maxim[] };
  }
}

import type { MysteryRecord } from '../../content/protocol/Mystery';
import { serverModule } from '../frame';

/** Chance encounters on the road. */
serverModule('Mystery', {
  fresh: () => ({ number: 0, refreshTime: 0, eventID: 0 }),
  login(p) {
    p.push.Mystery.onSetMysteryDB(p.my.Mystery);
  },
});

declare module '../frame' {
  interface Save {
    Mystery: MysteryRecord;
  }
}

import type { StageState } from '../../content/protocol/NorCopy';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The stages of the road. */
serverModule('NorCopy', {
  fresh: () => ({ map: { 101: [1, 3, 1, 0, 0] } }),
  login(p) {
    p.push.NorCopy.onSetMapDB(p.my.NorCopy);
  },
});

declare module '../frame' {
  interface Save {
    NorCopy: { map: ById<StageState> };
  }
}

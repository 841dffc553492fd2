import type { DigRecord, Furnace } from '../../content/protocol/Dig';
import { serverModule } from '../frame';

/** The mine and its furnaces. */
serverModule('Dig', {
  fresh: () => ({ dig: { digNum: 0, digTime: 0, firstIds: [], curOutputID: 0, curOutputNum: 0, digCount: 0, buyNum: 0 }, furnaces: [] }),
  login(p) {
    p.push.Dig.onSetDigDB(p.my.Dig.dig);
    p.push.Dig.onSetFurnaceDB(p.my.Dig.furnaces);
  },
});

declare module '../frame' {
  interface Save {
    Dig: { dig: DigRecord; furnaces: Furnace[] };
  }
}

import type { ArrayState } from '../../content/protocol/ZhenFa';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Formations and which of them stand. */
serverModule('ZhenFa', {
  fresh: () => ({ arrays: {}, slots: {} }),
  login(p) {
    p.push.ZhenFa.onSetZhenFaDB(p.my.ZhenFa.arrays);
    p.push.ZhenFa.onSetZhenFaFormationDB(p.my.ZhenFa.slots);
  },
});

declare module '../frame' {
  interface Save {
    ZhenFa: { arrays: ById<ArrayState>; slots: ById<{ type: number; arrayID: number }> };
  }
}

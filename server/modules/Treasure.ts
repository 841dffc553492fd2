import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Household treasures and their shards. */
serverModule('Treasure', {
  fresh: () => ({ treasures: {}, shards: {} }),
  login(p) {
    p.push.Treasure.onSetTreasureDB(p.my.Treasure.treasures);
    p.push.Treasure.onSetFragmentDB(p.my.Treasure.shards);
  },
});

declare module '../frame' {
  interface Save {
    Treasure: { treasures: ById<{ id: number; star: number }>; shards: ById<{ number: number }> };
  }
}

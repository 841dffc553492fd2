import type { TowerRecord } from '../../content/protocol/Tower';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The towers. */
serverModule('Tower', {
  fresh: () => ({}),
  login(p) {
    p.push.Tower.onSetTowerDB(p.my.Tower);
  },
});

declare module '../frame' {
  interface Save {
    Tower: ById<TowerRecord>;
  }
}

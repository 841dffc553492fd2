import type { EquipRecord } from '../../content/protocol/Equip';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The gear that each place of the team wears. */
serverModule('Equip', {
  fresh: () => ({}),
  login(p) {
    p.push.Equip.onSetEquipDB(p.my.Equip);
    p.push.Equip.onSetFragmentDB({});
  },
});

declare module '../frame' {
  interface Save {
    Equip: ById<EquipRecord>;
  }
}

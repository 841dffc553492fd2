import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** The heroes' keepsakes, by the hero's server id; one who is not listed has not begun. */
serverModule('SpecialEquip', {
  fresh: () => ({}),
  login: p => p.push.SpecialEquip.setSpecialEquipDB(p.my.SpecialEquip),
});

declare module '../frame' {
  interface Save {
    SpecialEquip: ById<KeepsakeState>;
  }
}

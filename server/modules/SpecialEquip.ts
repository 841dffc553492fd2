import type { KeepsakeState } from '../../content/protocol/SpecialEquip';
import type { ById } from '../../content/records';
import { serverModule, touched } from '../frame';

/** The heroes' keepsakes, by the hero's server id; one who is not listed has not begun. */
serverModule('SpecialEquip', {
  fresh: () => ({}),
  login: p => p.push.SpecialEquip.setSpecialEquipDB(p.my.SpecialEquip),
  changed(p, _, patch) {
    const { changed, gone } = touched(p.my.SpecialEquip, patch);
    if (Object.keys(changed).length) p.push.SpecialEquip.updateSpecialEquipDB(changed);
    for (const id of gone) p.push.SpecialEquip.delSpecialEquipDB(id);
  },
  handOver(p, from, to) {
    const state = p.my.SpecialEquip[from];
    delete p.my.SpecialEquip[from];
    if (state && to) p.my.SpecialEquip[to] = state;
  },
});

declare module '../frame' {
  interface Save {
    SpecialEquip: ById<KeepsakeState>;
  }
}

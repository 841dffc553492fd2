// What a player's privilege packs grant him now. Modules ask at the moment of use and keep nothing of it, so that it ends with its pack.
import privilege from '../../content/tables/privilege';
import privilegepack from '../../content/tables/privilegepack';
import { grantedBy, isPackActive, totalOf } from '../../src/rules/privileges';
import type { Player } from '../frame';
import { rowOf, rowsOf } from './tables';

export const holdsPack = (p: Player, pack: number): boolean => isPackActive(p.my.Privilege[pack], p.now);

/** The sum of one kind over all his packs, 0 without any: FREE_FIGHTS + privilegeOf(p, PRIVILEGE.ARENA_FIGHTS). */
export function privilegeOf(p: Player, kind: number): number {
  const packs = rowsOf(privilegepack).filter(({ id }) => holdsPack(p, id));
  const granted = packs.flatMap(grantedBy).map(id => rowOf(privilege, id));
  return totalOf(granted, kind);
}

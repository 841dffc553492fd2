/*
 * Passes the server's replies about keepsakes on to the one specialequipmanager, which holds the
 * states. The first reply replaces the whole table, the second merges its entries into it, and the
 * third clears one hero's entry.
 */
import type { Handles, Reply } from '../../../content/schema';
import { handler } from '../../net/csdefmanager';
import { specialequipmanager } from './specialequipmanager';

/** What the server says of the heroes' keepsakes. */
export class SpecialEquip extends handler implements Handles<'SpecialEquip'> {
  setSpecialEquipDB({ data }: Reply<'SpecialEquip', 'setSpecialEquipDB'>): void {
    specialequipmanager.instance.setSpecialEquipDB(data);
  }
  updateSpecialEquipDB({ data }: Reply<'SpecialEquip', 'updateSpecialEquipDB'>): void {
    specialequipmanager.instance.updateSpecialEquipDB(data);
  }
  delSpecialEquipDB({ data }: Reply<'SpecialEquip', 'delSpecialEquipDB'>): void {
    specialequipmanager.instance.delSpecialEquipDB(data);
  }
}

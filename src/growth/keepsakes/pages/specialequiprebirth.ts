/*
 * Supplies refundpage with what is special to keepsakes: the event to go by, the price, the heroes
 * to choose from, what each gets back and the request to the server.
 */
import { type costentry, setting } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import type { ByType } from '../../../rules/effects';
import { refundpage } from '../../pieces/refundpage';
import { specialequipmanager } from '../specialequipmanager';

/** The altar's page on which a keepsake starts over. */
export class specialequiprebirth extends refundpage<petdata> {
  /**
   * This and the functions below are instance fields, set only after the constructor of refundpage
   * has returned, so that constructor can't use them.
   */
  protected readonly event = NET_EVT.SPECIAL_EQUIP_REBORN;
  protected getPrice = (): costentry => ({ itemId: setting('reset_specialequip_item'), need: setting('reset_specialequip_item_number') });
  protected getThings = (): petdata[] => petmanager.instance.getRebornSpecialEquipPetList();
  /**
   * Worked out from the keepsake's present state, so it changes with each step taken.
   */
  protected getRefund = (hero: petdata): ByType => specialequipmanager.instance.getRebirthItemList(hero);
  protected request = (id: number): void => Server.SpecialEquip.reborn(id);
}

/*
 * Fills in the refund page for weapons: the event to listen for, the price, the weapons on offer,
 * what each gives back and the request. Lists and refunds come from shenbingmanager.
 */
import { type costentry, setting } from '../../../foundation/clientdb';
import { commondefine as D } from '../../../foundation/commondefine';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import type { ByType } from '../../../rules/effects';
import { refundpage } from '../../pieces/refundpage';
import type { shenbingdata } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';

/** The altar's page on which a weapon starts over. */
export class layer_shenbing_reset extends refundpage<shenbingdata> {
  protected readonly event = NET_EVT.SHENBING_RESET;
  /**
   * One price for all weapons, however far they have grown.
   */
  protected getPrice = (): costentry => ({ itemId: D.ITEM_DIAMOND, need: setting('shenbing_reset_price') });
  /**
   * Holds raised weapons that are not locked; worn ones are among them.
   */
  protected getThings = (): shenbingdata[] => shenbingmanager.instance.getCanResetList();
  protected getRefund = (weapon: shenbingdata): ByType => shenbingmanager.instance.getResetItemList(weapon.getID());
  protected request = (id: number): void => Server.ShenBing.reset(id);
}

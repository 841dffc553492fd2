/*
 * Shows one pile and starts its purchase. layer_recharge hands each entry to setData, which keeps
 * the id for the button; a click then asks playerdata for an order, and the answer arrives
 * elsewhere.
 */
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { type RowOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { playerdata } from '../../main/player/playerdata';
import { askServer } from '../../net/waiting';
import type { pricetag } from '../pricetag';

/** hasRecharge: the pile has been bought before, so its first-time bonus is spent. */
export type RechargeEntry = RowOf<'topup'> & { hasRecharge: boolean };

/** One pile of Ingots. */
export class cell_recharge extends basecomponent {
  img_icon!: Part<Sprite>;
  price_ingots!: Part<pricetag>;
  node_first!: Part<Node>;
  text_first!: Part<Label>;
  btn_buy!: Part<Button>;

  private topupID = 0;

  override onLoad(): void {
    super.onLoad();
    // The id is read at the click, not when the handler is set, so a cell that is filled again
    // orders the pile it shows now.
    this.btn_buy.onClick(() => askServer(this.btn_buy, () => playerdata.instance.queryOrderID({ topupID: this.topupID })));
  }

  setData({ id, icon, circlrReward, firstReward, cost, hasRecharge }: RechargeEntry): void {
    this.topupID = id;
    this.node.name = `pack_${id}`;
    this.img_icon.path = `ui/vip/${icon}`;
    // This tag shows the Ingots received; what the pile costs stands on the button.
    this.price_ingots.show([D.ITEM_DIAMOND, circlrReward]);
    this.node_first.active = !hasRecharge;
    this.text_first.text = text('firstTopUpExtra', intToString(firstReward));
    this.btn_buy.text = text('yuan', cost).trim();
  }
}

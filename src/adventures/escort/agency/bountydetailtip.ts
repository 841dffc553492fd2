/*
 * Lists the carts under way as bountymanager holds them. It asks the server when it opens, when
 * the bounty status changes and when a cart arrives, and draws the list from the manager's data.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { askThenDraw } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { bountymanager } from '../bountymanager';
import { bountydetailcell } from './bountydetailcell';

const query = (): void => Server.Bounty.bountyInfo();

/** All carts that the player's heroes are with, his own and the robbed ones. */
export class bountydetailtip extends basetip {
  btn_close!: Part<Button>;
  lv_cell!: Part<hvlistview>;
  node_none!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // a cart was taken from the player
    this.addEvt(NET_EVT.BOUNTY_REFRESH_STATUS, this.ask);
    askThenDraw(this, query, this.updateView, askForGoods);
  }

  private ask(): void {
    askForGoods(this, query);
  }

  private updateView(): void {
    const carts = bountymanager.instance.getBountyDetailListData();
    this.node_none.active = !carts.length;
    this.lv_cell.show(carts, bountydetailcell, (cell, cart) => {
      // Set before setData, so it is in place if drawing the cart already reports an arrival.
      cell.onArrival = () => this.ask();
      cell.setData(cart);
    });
    // Comes after show, because the pop-up is fitted to the list as it is now filled.
    fitToList(this, this.lv_cell);
  }
}

/*
 * Shows the price of the next horse and sends the purchase. updateView reads the manager and
 * leaves the price in buyCost, which buy then checks against the player's Ingots.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { Server } from '../../../net/csdefmanager';
import { askForGoods } from '../../../net/reports';
import { checkIngots } from '../../../widgets/obtain/paying';
import { bountymanager } from '../bountymanager';

/** Offers one more horse for Ingots, as long as there is one for sale. */
export class bountybuyhorsetip extends basetip {
  node_offer!: Part<Node>;
  text_price!: Part<Label>;
  text_limit!: Part<Label>;
  text_count!: Part<Label>;
  btn_buy!: Part<Button>;
  btn_cancel!: Part<Button>;

  private buyCost = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_cancel);
    this.btn_buy.onClick(() => this.buy());
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    const agency = bountymanager.instance;
    const { buyTimes } = agency.getBountyBaseData();
    const isForSale = !!agency.getHorseBuyData(buyTimes + 1);
    // The price comes from the row of the horses already bought, the offer from the row after it:
    // with two bought, row 2 gives the price and row 3 must exist.
    this.buyCost = agency.getHorseBuyData(buyTimes)?.horsePrice ?? 0;
    this.text_price.text = String(this.buyCost);
    this.text_count.text = text('horsesBought') + buyTimes;
    this.node_offer.active = this.btn_buy.node.active = isForSale;
    this.text_limit.node.active = !isForSale;
    if (!isForSale) {
      this.btn_cancel.text = text('ok');
      // With btn_buy hidden, the remaining button moves to the middle.
      this.btn_cancel.node.x = 0;
    }
  }

  private buy(): void {
    // If the Ingots do not suffice, nothing is sent and the pop-up stays open.
    if (!checkIngots(this.buyCost)) return;
    askForGoods({}, Server.Bounty.buyHorse);
    this.hide();
  }
}

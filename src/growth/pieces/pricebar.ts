import type { Button, Label, Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { askServer } from '../../net/waiting';
import { c_costitem, type ShownCost } from '../../widgets/icons/c_costitem';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkPrice } from '../../widgets/obtain/paying';

/** The foot of a page on which something grows: what the next step costs and its button, or a line when there is none. */
export class pricebar extends basecomponent {
  node_cost!: Part<Node>;
  costs!: Part<hvlistview>;
  btn_ok!: Part<Button>;
  text_max!: Part<Label>;

  private press = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_ok.onClick(() => this.press());
  }

  /** Shows a price and the button, which sends `request` if the player can pay. canPay: replaces the usual check of what he owns. */
  offer(words: string, price: readonly ShownCost[], request: () => void, canPay = () => checkPrice(price)): void {
    this.node_cost.active = true;
    this.text_max.node.active = false;
    this.btn_ok.text = words;
    this.costs.show(price, c_costitem, (cell, cost) => cell.setData(cost));
    this.press = () => void (canPay() && askServer(this.btn_ok, request));
  }

  showEnd(words: string): void {
    this.node_cost.active = false;
    this.text_max.node.active = true;
    this.text_max.text = words;
  }
}

import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { countOf, type TextName, text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { offerMore } from '../../widgets/obtain/paying';
import { canPay, type DrawPrice } from './drawkinds';

/** Where the count stands, beside the item's picture. */
const BESIDE = 28;

/** A button that draws, with its price above. It refuses by itself when that can't be paid. */
export class drawbutton extends basecomponent {
  btn_draw!: Part<Button>;
  label_draw!: Part<Label>;
  img_cost!: Part<Sprite>;
  text_count!: Part<Label>;
  redPoint!: Part<Node>;

  /** What it says when the price is short, in place of the item's name. */
  shortWords?: TextName;
  private price?: DrawPrice;
  private draw = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_draw.onClick(() => {
      if (!this.price) return;
      if (canPay(this.price)) this.draw();
      else offerMore(this.price.itemId, this.shortWords);
    });
  }

  setDraw(words: string, draw: () => void): void {
    this.label_draw.text = words;
    this.draw = draw;
  }

  showPrice(price: DrawPrice): void {
    this.price = price;
    this.keepDrawn(() => this.drawPrice(price));
  }
  private drawPrice(price: DrawPrice): void {
    const { itemId, need, isFree = false } = price;
    this.img_cost.node.active = !isFree;
    this.img_cost.path = uihelper.instance.getIconResByID(itemId);
    this.text_count.text = isFree ? text('freeNow') : `${intToString(countOf(itemId))}/${need}`;
    // without the item's picture the words have the whole plate
    this.text_count.align = isFree ? 'center' : 'left';
    this.text_count.node.x = isFree ? 0 : BESIDE;
    this.text_count.color = isFree ? C.gain : canPay(price) ? C.light : C.short;
    this.redPoint.active = isFree;
  }

  /** Enables the button; it is disabled while a draw is under way. */
  setReady(isReady: boolean): void {
    this.btn_draw.interactable = isReady;
  }
}

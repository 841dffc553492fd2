import { Label, Sprite } from '../engine';
import { intToString } from '../foundation/amounts';
import { basecomponent } from '../foundation/basecomponent';
import { uihelper } from '../foundation/uihelper';

/** A currency and an amount of it, together around their middle. priceTag() of parts.ts puts one into a layout. */
export class pricetag extends basecomponent {
  /** Shows a price; without one the tag is hidden. */
  show(price?: readonly [item: number, amount: number]): void {
    this.node.active = !!price;
    if (!price) return;
    this.node.child('icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(price[0]);
    this.node.child('amount')!.get(Label)!.text = intToString(price[1]);
  }
}

/*
 * Fills one cell of the bag with an item's icon, count and name. A click on the icon calls
 * touched, with which bagview opens the item's tip.
 */
import type { Label, Part } from '../engine';
import { basecomponent } from '../foundation/basecomponent';
import type { c_icon } from '../widgets/icons/c_icon';
import type { itemdata } from './itemdata';

/** One kind of things in the bag. */
export class bagcell extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;

  setData(item: itemdata, touched: () => void): void {
    this.node.name = `item_${item.getID()}`;
    this.icon.setItem(item);
    this.icon.setCount(item.getCount());
    this.icon.enableIconClick(touched);
    this.text_name.text = item.getBase().name;
  }
}

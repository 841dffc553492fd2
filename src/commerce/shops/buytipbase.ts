import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { C } from '../../rules/colours';
import type { Price } from '../../rules/shops';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { countpicker } from '../../widgets/lists/countpicker';
import type { pricetag } from '../pricetag';
import type { ShopRow, shoprecord } from './shopmanager';
import { type shopgoods, ware } from './ware';

/** Base of the pop-ups that ask how many to buy: the thing, its cost and the button. */
export abstract class buytipbase extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  price!: Part<pricetag[]>;
  btn_close!: Part<Button>;
  btn_buy!: Part<Button>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_buy.onClick(() => {
      if (!this.mayBuy()) return;
      this.buy();
      this.close();
    });
  }

  protected abstract buy(): void;
  /** Refuses by itself. */
  protected mayBuy(): boolean {
    return true;
  }

  protected showThing(objectID: number, count: number, name: string): void {
    this.icon.setItemId(objectID);
    this.icon.setCount(count);
    this.text_name.text = name;
  }

  protected showCost(cost: Price): void {
    for (const [i, tag] of this.price.entries()) tag.show(cost[i]);
  }
}

/** Base of the buy pop-ups for a shop's goods: at most as many as are left and the player can pay. */
export abstract class goodstip extends buytipbase {
  text_tip1!: Part<Label>;
  text_tip2!: Part<Label>;
  count!: Part<countpicker>;

  private ware?: ware;

  override receive({ itemData, shopData, shopmainCfg }: { itemData: shopgoods; shopData: shoprecord; shopmainCfg: ShopRow }): void {
    const one = (this.ware = new ware(itemData, shopData, shopmainCfg));
    this.showThing(one.objectID, one.count, one.name);
    this.keepDrawn(() => this.updateView(one));
    // a new day has other prices
    this.addEvt(NET_EVT.SHOP_QUERY, ({ shopType }: shoprecord) => shopType === shopData.shopType && this.close());
  }

  private updateView(one: ware): void {
    this.text_tip1.text = one.limitWords;
    this.text_tip1.color = one.left ? C.lightSoft : C.short;
    this.text_tip2.text = one.unmet;
    this.btn_buy.interactable = one.most > 0;
    this.count.setLimit(one.most, count => this.showCost(one.costOf(count)));
  }

  protected buy(): void {
    this.ware?.buy(this.count.value);
  }
}

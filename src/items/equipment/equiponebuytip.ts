// Buys all the stones that a step lacks, in one go.

import type { Button, Label, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { countOf } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { NET_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { obtain } from '../../foundation/ports';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { c_icon } from '../../widgets/icons/c_icon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { type shopgoods, shops } from '../ports';

type wanted = shopgoods & { needNum: number };

export class equiponebuytip extends basetip {
  lv_goods!: Part<hvlistview>;
  img_currency!: Part<Sprite>;
  text_owned!: Part<Label>;
  text_cost!: Part<Label>;
  btn_close!: Part<Button>;
  btn_buy!: Part<Button>;

  private shopType = 0;
  private list: readonly wanted[] = [];

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.closeWith(this.btn_close);
    this.btn_buy.onClick(() => this.buy());
    this.addEvt(NET_EVT.SHOP_BUYALL, () => this.close());
  }

  override receive({ shopType, currency }: { shopType: number; currency: readonly wanted[] }): void {
    this.shopType = shopType;
    this.list = currency;
    this.lv_goods.show(currency, c_icon, (icon, { objID, needNum }) => {
      icon.setItemId(objID);
      icon.setCount(needNum);
    });
    const { money, cost } = this.total;
    const short = (count: number) => commontool.instance.intToString(count);
    replaceSpriteFrame(this.img_currency.node, uihelper.instance.getIconResByID(money));
    this.text_cost.text = short(cost);
    this.text_owned.text = short(countOf(money));
    this.text_owned.color = countOf(money) < cost ? C.shortInk : C.gainInk;
  }

  /** One shop takes one kind of money. */
  private get total(): { money: number; cost: number } {
    const money = this.list[0]?.currencyType[0] ?? 0;
    return { money, cost: this.list.reduce((sum, { currencyValue, needNum }) => sum + (currencyValue[0] ?? 0) * needNum, 0) };
  }

  private buy(): void {
    const { money, cost } = this.total;
    if (countOf(money) < cost) obtain.showObtainTip(money);
    else
      shops.buyAll(
        this.shopType,
        this.list.map(({ ID, needNum }) => ({ id: ID, num: needNum })),
      );
  }
}

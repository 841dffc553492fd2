// Buys all the stones that a step lacks, in one go.
import { type Button, Label, type Node, type Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { countOf } from '../../foundation/clientdb';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { costOf, SHOP_KIND } from '../../rules/shops';
import { c_icon } from '../../widgets/icons/c_icon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { tellShort } from '../../widgets/obtain/paying';
import { type shopgoods, shops } from '../ports';

/**
 * A shop entry together with the number of pieces still to be bought.
 */
type Wanted = shopgoods & { needNum: number };

/**
 * Vertical distance between the two cost lines.
 */
const LINES_APART = 40;

export class equiponebuytip extends basetip {
  lv_goods!: Part<hvlistview>;
  /** One line for each currency: its picture, the cost, and what the player has. */
  line!: Part<Node[]>;
  btn_close!: Part<Button>;
  btn_buy!: Part<Button>;

  private shopType = 0;
  /**
   * The one source for the icons shown, the totals and the request, so that what is priced is also
   * what is ordered.
   */
  private list: readonly Wanted[] = [];

  override onLoad(): void {
    super.onLoad();
    this.setCanTouchMask(false);
    this.closeWith(this.btn_close);
    this.btn_buy.onClick(() => this.buy());
    // after a lost answer, too: the stones may be there already
    this.addEvt([NET_EVT.SHOP_BUYALL, UI_EVT.DATA_RENEWED], () => this.close());
  }

  /**
   * Both fields are set before drawing starts, because updateView and totals read the list.
   */
  override receive({ shopType, currency }: { shopType: number; currency: readonly Wanted[] }): void {
    this.shopType = shopType;
    this.list = currency;
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    this.lv_goods.show(this.list, c_icon, (icon, { objID, needNum }) => {
      icon.setItemId(objID);
      icon.setCount(needNum);
    });
    // The getter adds everything up again on each read, so it is read once for the whole loop.
    const { totals } = this;
    this.line.forEach((line, i) => {
      // A line without a currency is hidden and left at that; totals[i] would be undefined for it.
      line.active = i < totals.length;
      if (!line.active) return;
      const [money, cost] = totals[i];
      const owned = line.child('text_owned')!.get(Label)!;
      // Two lines sit at 20 and -20 around the middle; a single one sits at 0.
      line.y = totals.length > 1 ? LINES_APART * (0.5 - i) : 0;
      replaceSpriteFrame(line.child('img_currency')!, uihelper.instance.getIconResByID(money));
      line.child('text_cost')!.get(Label)!.text = intToString(cost);
      owned.text = intToString(countOf(money));
      owned.color = countOf(money) < cost ? C.shortInk : C.gainInk;
    });
  }

  /** What all of it costs in each currency. */
  private get totals(): [money: number, cost: number][] {
    // Costs in the same currency are merged: goods at 30 and 20 become one entry of 50. Comparing
    // each item by itself would let both pass with 40 in hand. A Map keeps the order of insertion,
    // so the lines follow the order in which the currencies first appear.
    const sums = new Map<number, number>();
    for (const goods of this.list) {
      for (const [money, cost] of costOf(SHOP_KIND.EXCHANGE, goods, goods.needNum)) sums.set(money, (sums.get(money) ?? 0) + cost);
    }
    return [...sums];
  }

  /**
   * Compares the totals with what the player has at the moment of the press. The first currency
   * that falls short is reported and no request goes out; otherwise the whole list is sent at
   * once, and the popup stays until one of the events in onLoad closes it.
   */
  private buy(): void {
    const lacking = this.totals.find(([money, cost]) => countOf(money) < cost);
    if (lacking) tellShort(lacking[0]);
    else
      shops.buyAll(
        this.shopType,
        this.list.map(({ ID, needNum }) => ({ id: ID, num: needNum })),
      );
  }
}

/*
 * Draws one thing on sale and turns a tap on its button into a purchase, a count pop-up or a
 * refusal. setData makes a ware from the goods, the shop's record and its row, then draws picture,
 * tips and price from it. onBuy reads the same ware, so a tap follows what was last drawn. setData
 * has to run before the first tap, because until then there is no ware.
 */
import { type Button, type Label, type Node, type Part, Sprite } from '../../engine';
import { discountTo, intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { kindOf } from '../../foundation/objectrecords';
import { qualityColour } from '../../foundation/qualitycolour';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { C } from '../../rules/colours';
import { SHOP_KIND } from '../../rules/shops';
import type { c_icon } from '../../widgets/icons/c_icon';
import { tellShort } from '../../widgets/obtain/paying';
import type { pricetag } from '../pricetag';
import { type ShopRow, shopmanager, type shoprecord } from './shopmanager';
import { type shopgoods, ware } from './ware';

const SOLD_OUT_OPACITY = 160;
/** With two currencies, each price is moved `apart` up or down and scaled. */
const TWO_PRICES = { apart: 14, scale: 0.84 };

/** One thing on sale, in a shop of any kind. Its price is its button; a gray one says why on a tap. */
export class shopcell extends basecomponent {
  img_bg!: Part<Sprite>;
  text_name!: Part<Label>;
  icon!: Part<c_icon>;
  node_badges!: Part<Node>;
  text_discount!: Part<Label>;
  text_tip1!: Part<Label>;
  text_tip2!: Part<Label>;
  btn_buy!: Part<Button>;
  text_buy!: Part<Label>;
  price!: Part<pricetag[]>;

  /** Set by the layout: the price stands above a button that says Buy. */
  isLabelled = false;

  private ware!: ware;

  override onLoad(): void {
    super.onLoad();
    this.btn_buy.onClick(() => this.onBuy());
  }

  setData(goods: shopgoods, record: shoprecord, shop: ShopRow): void {
    this.ware = new ware(goods, record, shop);
    this.node.name = `goods_${goods.goodsID}`;
    this.node.opacity = this.ware.left ? 255 : SOLD_OUT_OPACITY;
    this.showThing();
    this.showTips();
    this.showPrice();
  }

  private showThing(): void {
    const { objectID, count, name, kind } = this.ware;
    const record = this.icon.setItemId(objectID);
    // A thing with no record or no quality gets card 1.
    const quality = record?.getBase()?.quality || 1;
    this.icon.setCount(count);
    this.img_bg.path = `ui/shop/card_${quality}`;
    this.text_name.text = name;
    this.text_name.color = qualityColour(quality);

    const helper = uihelper.instance;
    const isInactive = kind === SHOP_KIND.ROLLED && kindOf(objectID) === D.T_TREASURE && !(record as { isActive?(): unknown } | null)?.isActive?.();
    // A function, so that the node is asked for only if the thing is not inactive and has no
    // in-team badge.
    const fullLevel = () => (this.isLabelled && kind !== SHOP_KIND.ROLLED ? null : helper.getFullLevelNode(objectID));
    const badge = isInactive ? helper.getBadgeNode(text('shopItemInactive')) : (helper.getInTeamNode(objectID) ?? fullLevel());
    // setData may run again on the same cell, so the old badge has to go first.
    this.node_badges.destroyAllChildren();
    if (badge) this.node_badges.addChild(badge);
  }

  private showTips(): void {
    const { limitWords, unmet, left, goods } = this.ware;
    const was = goods.diamondOrig ? `${text('priceWas')} ${intToString(goods.diamondOrig)}` : '';
    // Both share one line: the old price shows only when there are no words about the limit.
    this.text_tip1.text = limitWords || was;
    this.text_tip1.color = limitWords && !left ? C.short : C.lightSoft;
    this.text_tip2.text = unmet;
  }

  private showPrice(): void {
    const { goods, sellsOnce, left, refusal } = this.ware;
    const { discount = 0, diamondOrig } = goods;
    // An original price wins over the discount. Otherwise only a discount between 0 and 100
    // counts: 0 and 100 themselves leave the text empty, and the ribbon is hidden.
    const reduced = diamondOrig ? text('shopSale') : discount > 0 && discount < 100 ? discountTo(discount) : '';
    this.text_discount.text = reduced;
    this.text_discount.node.parent!.active = !!reduced;

    const isBought = sellsOnce && !left;
    // A refusal only changes the look; the button still takes taps, so that onBuy can say why.
    this.btn_buy.get(Sprite)!.path = `ui/kit/button_${refusal ? 'disabled' : reduced ? 'primary' : 'secondary'}`;
    this.text_buy.text = isBought ? text('bought') : this.isLabelled ? text('buy') : '';
    const cost = isBought ? [] : this.ware.shownPrice;
    this.price.forEach((tag, i) => {
      tag.show(cost[i]);
      tag.node.y = cost.length > 1 ? TWO_PRICES.apart * (i ? -1 : 1) : 0;
      tag.node.setScale(cost.length > 1 ? TWO_PRICES.scale : 1);
    });
  }

  private onBuy(): void {
    const { refusal, lacking, sellsOnce, kind, goods, record, shop } = this.ware;
    const tips = tipsmanager.instance;
    if (shopmanager.instance.isBusy) return;
    // The order matters: a refusal is told before a lack of currency, and only goods that pass
    // both are bought or get a pop-up. What sells only once needs no choice of count, so 1 is
    // bought directly.
    if (refusal) tips.refuse(refusal);
    else if (lacking) tellShort(lacking);
    else if (sellsOnce) this.ware.buy(1);
    else if (kind === SHOP_KIND.TIERED) tips.showBuyShopTip1(goods, record, shop);
    else tips.showBuyShopTip3(goods, record, shop);
  }
}

// shopcell1 to shopcell4: a class for each kind of shop, for screens that sell a single thing among others.
export class shopcell1 extends shopcell {}
/**
 * goodsCell adds the component by its name, so these class names have to match the names in the
 * prefabs.
 */
export class shopcell2 extends shopcell {}
export class shopcell3 extends shopcell {}
export class shopcell4 extends shopcell {}

import { type Button, Label, type Node, type Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { askForGoods } from '../../net/reports';
import { QUALITIES } from '../../rules/colours';
import { type GoodsList, showGoods } from '../../widgets/icons/goods';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkPrice } from '../../widgets/obtain/paying';
import { DONE_OPACITY } from './claimrow';
import { priceWords } from './rows';

export interface PackOffer {
  name: string;
  goods: GoodsList;
  /** How often it may still be bought. */
  left: number;
  /** How often it may be bought in all. */
  limit: number;
  /** The price in yuan, 0 for a free pack; with `item`, the count of that item. */
  price: number;
  item?: number;
  /** The price before it was reduced. */
  was?: number;
  quality?: number;
  /** Why the player may not buy it yet. */
  refusal?: string;
  buy(): void;
}

/** Something for sale, for money or for an item. The price is the button. */
export class packrow extends basecomponent {
  img_quality!: Part<Sprite>;
  text_name!: Part<Label>;
  text_left!: Part<Label>;
  text_was!: Part<Label>;
  lv!: Part<hvlistview>;
  btn_free!: Part<Button>;
  btn_money!: Part<Button>;
  btn_item!: Part<Button>;
  btn_none!: Part<Button>;

  private pack!: PackOffer;

  override onLoad(): void {
    super.onLoad();
    for (const button of [this.btn_free, this.btn_money, this.btn_item]) button.onClick(() => this.mayBuy() && askForGoods(button, this.pack.buy));
    this.btn_none.onClick(() => tipsmanager.instance.refuse(text('noneLeft')));
  }

  private mayBuy(): boolean {
    const { refusal, item, price } = this.pack;
    if (refusal) tipsmanager.instance.refuse(refusal);
    return !refusal && (!item || checkPrice([{ itemId: item, need: price }]));
  }

  show(pack: PackOffer): void {
    this.pack = pack;
    const { price, item, was, limit } = pack;
    const left = Math.max(0, pack.left);
    const priced = (count: number) => (item ? intToString(count) : priceWords(count));
    this.img_quality.color = QUALITIES[pack.quality ?? 1].main;
    this.text_name.text = pack.name;
    this.text_left.text = text('labelled', text('packsLeft'), `${left}/${limit}`);
    this.text_was.text = was ? text('packPriceWas') + priced(was) : '';
    showGoods(this.lv, pack.goods);

    const selling = item ? this.btn_item : this.btn_money;
    const shown = !left ? this.btn_none : price ? selling : this.btn_free;
    for (const button of [this.btn_free, this.btn_money, this.btn_item, this.btn_none]) button.node.active = button === shown;
    const inner = (name: string): Node => selling.node.child(name)!;
    inner('Label').get(Label)!.text = priced(price);
    if (item) inner('icon').get(Sprite)!.path = uihelper.instance.getIconResByID(item);
    this.node.opacity = left ? 255 : DONE_OPACITY;
  }
}

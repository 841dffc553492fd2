/*
 * Lets the player choose how many times to take an offer, and sends the purchase. receive only
 * stores the offer; start hands updateView to keepDrawn, which draws the thing and sets the
 * picker's limit. The picker's callback keeps price and the shown cost in step with the count, and
 * the buy button checks that price before it asks the server.
 */
import type { Button, Label, Part, Sprite } from '../../engine';
import { intInFull } from '../../foundation/amounts';
import { basetip } from '../../foundation/basetip';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { CARD_OFFER } from '../../rules/cardbox';
import type { c_icon } from '../icons/c_icon';
import { recordOf } from '../icons/iconparts';
import type { countpicker } from '../lists/countpicker';
import { checkPrice } from '../obtain/paying';

const MOST = 99;
/** An offer: an amount of one thing for an amount of another. */
type Offer = typeof CARD_OFFER;

/** Buys things for the Card Box, as often as the player can pay and 99 times at most. */
export class buyitemtip extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  img_cost!: Part<Sprite>;
  text_cost!: Part<Label>;
  count!: Part<countpicker>;
  btn_close!: Part<Button>;
  btn_buy!: Part<Button>;

  /**
   * The total for the chosen count, written by the picker's callback and read on buying, so that
   * the check covers the same amount as the text shows.
   */
  private price = { itemId: 0, need: 0 };

  override onLoad(): void {
    super.onLoad();
    this.btn_close.onClick(() => this.close());
    this.btn_buy.onClick(() => {
      // checkPrice itself tells the player what is short; the pop-up stays open then and nothing
      // is sent.
      if (!checkPrice([this.price])) return;
      const { value } = this.count;
      askForGoods({}, () => Server.Item.buyPetBoxProp(value));
      this.close();
    });
  }

  private offer: Offer = CARD_OFFER;

  override receive(offer: Offer = CARD_OFFER): void {
    this.offer = offer;
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { objID, objNum, costID, costNum } = this.offer;
    const row = this.icon.setItemId(objID)?.getBase();
    this.icon.setCount(objNum);
    this.text_name.text = row?.name ?? '';
    // An empty instruction also falls back to desc, which ?? would not do.
    this.text_desc.text = row?.instruction || row?.desc || '';
    replaceSpriteFrame(this.img_cost.node, uihelper.instance.getIconResByID(costID));
    // A missing record, or one without getCount, counts as owning none.
    const owned = recordOf(costID)?.getCount?.() ?? 0;
    // Only whole purchases count: with 250 owned at 20 each the limit is 12, with 5000 it is 99
    // rather than 250, and with 15 it is 0.
    this.count.setLimit(Math.min(MOST, Math.floor(owned / costNum)), count => {
      // For a count of 12 at 20 each, need is 240.
      this.price = { itemId: costID, need: count * costNum };
      this.text_cost.text = intInFull(this.price.need);
    });
  }
}

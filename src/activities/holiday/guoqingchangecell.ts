/*
 * Shows one article of the holiday's shop and exchanges points for it. setData fills the card and
 * leaves the price and the request in two fields; the click handler, attached once in onLoad,
 * reads both at the moment of the click. So a card can be given other goods without attaching
 * another handler.
 */
import type { HolidayGoodsRow } from '../../../content/events/holiday';
import { type Button, Label, type Node, type Part, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { goodsOf } from '../../rules/eventgoods';
import type { c_icon } from '../../widgets/icons/c_icon';
import { checkPrice } from '../../widgets/obtain/paying';

interface Offer {
  itemData: HolidayGoodsRow;
  activityID: number;
  /** How many exchanges are left. */
  actDB: number;
  /** The id of the item that pays for it. */
  points: number;
}

/** Goods in the holiday's shop. */
export class guoqingchangecell extends basecomponent {
  text_name!: Part<Label>;
  icon!: Part<c_icon>;
  text_left!: Part<Label>;
  btn_buy!: Part<Button>;
  node_none!: Part<Node>;

  private price = { itemId: 0, need: 0 };
  private buy = (): void => {};

  override onLoad(): void {
    super.onLoad();
    // The request goes out only if checkPrice returns true for the current price.
    this.btn_buy.onClick(() => checkPrice([this.price]) && askForGoods(this.btn_buy, this.buy));
  }

  setData({ itemData, activityID, actDB, points }: Offer): void {
    // Only the first pair of item and count is shown, so the row must yield at least one.
    const [[id, count]] = goodsOf(itemData);
    const { node } = this.btn_buy;
    this.price = { itemId: points, need: itemData.CostNum };
    this.buy = () => Server.ActivityDaily.pointsExchange(activityID, itemData.number_1);
    // setItemId also gives access to the item's record, which holds the name; without a record the
    // name stays empty.
    this.text_name.text = this.icon.setItemId(id)?.getBase()?.name ?? '';
    this.icon.setCount(count);
    this.text_left.text = text('exchangesLeft') + actDB;
    node.child('Label')!.get(Label)!.text = intToString(itemData.CostNum);
    // Replaces the ticket icon of the layout with that of the item that pays.
    node.child('icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(points);
    // With 3 exchanges left the button shows; with 0 the seal takes its place.
    node.active = actDB > 0;
    this.node_none.active = actDB <= 0;
  }
}

/*
 * Draws the holiday's shop from two event records. The draw, with which the pop-up is opened,
 * names the shop, the points item and the coin in its extra settings; the shop's own record holds
 * the goods and the progress. updateView joins the two and passes each card what it needs, while
 * coins are bought through a separate pop-up.
 */
import type { HolidayGoodsRow } from '../../../content/events/holiday';
import type { ById } from '../../../content/records';
import { type Button, type Label, type Part, Sprite } from '../../engine';
import { clientdb } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitydata } from '../activitydata';
import { onPurse, showPurse } from '../fair/purse';
import { eventtip } from '../pieces/eventpage';
import { guoqingchangecell } from './guoqingchangecell';
import { isDrawing } from './holidayevent';

/** The value of the shop record's state that means closed. */
const SHUT = 1;

/** The holiday's shop: points buy goods, and Ingots buy what the draw takes. It is opened with the record of the draw. */
export class guoqingchangetips extends eventtip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  img_banner!: Part<Sprite>;
  btn_buy!: Part<Button>;
  text_points!: Part<Label>;
  text_diamond!: Part<Label>;
  lv_goods!: Part<hvlistview>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_buy.onClick(() => this.buyCoins());
    // The item's id is looked up at the click, so it belongs to the event shown at that time.
    onPurse(this.text_points, () => tell(this.event.extraSetting('jieri_point_id')));
    onPurse(this.text_diamond, () => tell(D.ITEM_DIAMOND));
  }

  override updateView(): void {
    const { event } = this;
    const shop = new activitydata<ById<number>, HolidayGoodsRow>(event.extraSetting('shopID'));
    // A shop without a control record, or one marked as closed, hides the pop-up before anything
    // is drawn.
    if (!shop.control || shop.progress.state === SHUT) {
      this.hide();
      return;
    }
    const points = event.extraSetting('jieri_point_id');
    this.text_title.text = shop.name;
    this.img_banner.path = event.extraWords('shopBannerPic');
    // Coins are offered only until the to_end_time of the shop's own record; the goods below don't
    // depend on it.
    this.btn_buy.node.active = isDrawing(shop);
    this.btn_buy.node.child('icon')!.get(Sprite)!.path = uihelper.instance.getIconResByID(event.extraSetting('cost_item_id'));
    showPurse(this.text_points, points);
    showPurse(this.text_diamond, D.ITEM_DIAMOND);
    // Goods above the player's level are left out altogether; a row without unlockLevel counts as
    // level 1.
    const goods = shop.cases.filter(({ unlockLevel = 1 }) => unlockLevel <= player.getLevel());
    // Progress is kept by the row's number_1 and holds the exchanges left. A row without an entry
    // counts as 0, so its card shows the seal.
    this.lv_goods.show(goods, guoqingchangecell, (cell, itemData) =>
      cell.setData({ itemData, activityID: shop.id, actDB: shop.progress[itemData.number_1] ?? 0, points }),
    );
  }

  private buyCoins(): void {
    const { event } = this;
    const coin = clientdb.instance.getDataByID(event.extraSetting('cost_item_id'))?.getBase();
    // The purchase runs under the draw's id, not the shop's, and the price comes from the draw's
    // settings too.
    tipsmanager.instance.showBuyShopTip4(coin, event.id, { value: event.extraSetting('cost_item_buy_cost') });
  }
}

/**
 * Opens the description of an item; an id without a record opens nothing.
 */
function tell(item: number): void {
  const record = clientdb.instance.getDataByID(item);
  if (record) tipsmanager.instance.showIconInfoTip(record);
}

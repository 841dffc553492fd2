/*
 * Shows the open shops of one flag as a row of tabs, and the goods of the chosen shop beneath.
 * receive settles the flag and the wanted shop; start relies on both to pick the shop to open.
 * From then on select changes the shop and turnTo the tab inside it, and both ask for a redraw.
 * updateView reads the record from shopmanager each time, and while there is none the goods list
 * stays empty.
 */
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { clientdb, countOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { showFigure } from '../../heroes/figure';
import { Server } from '../../net/csdefmanager';
import { SHOP_KIND } from '../../rules/shops';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { checkPrice } from '../../widgets/obtain/paying';
import { endBelowList } from '../../widgets/popups/fittolist';
import type { pricetag } from '../pricetag';
import { shopcell } from './shopcell';
import { scrollToTab, showTabs } from './shopitem';
import { type ShopRow, shopmanager } from './shopmanager';
import { waresByTab } from './ware';

/** Rows of table help: for the shops of flag 1, and for the exchanges. */
const HELP = { SHOP: 710, EXCHANGE: 700 };
/** The height of the bar with tabs or refreshes; without the bar, the goods get that room. */
const BAR = 70;

/** The open shops of one flag, and the goods of the chosen one. */
export class shopview extends baseview {
  node_top!: Part<basetopview>;
  node_keeper!: Part<Node>;
  text_says!: Part<Label>;
  lv_shops!: Part<hvlistview>;
  tabs!: Part<c_uitablist>;
  node_refresh!: Part<Node>;
  text_free!: Part<Label>;
  text_cost!: Part<Label>;
  price_refresh!: Part<pricetag>;
  btn_refresh!: Part<Button>;
  panel!: Part<Sprite>;
  lv_goods!: Part<hvlistview>;

  private flag = 1;
  private wanted?: number;
  private shop?: ShopRow;
  private tab = 0;
  /**
   * Must agree with the layout, where lv_goods leaves room for the bar, because makeRoom acts only
   * on a change.
   */
  private hasBar = true;

  override onLoad(): void {
    super.onLoad();
    // A tap on the current tab is ignored, so the list keeps its place.
    this.tabs.setTabClickFunc(tab => tab !== this.tab && this.turnTo(tab));
    this.btn_refresh.onClick(() => this.onRefresh());
  }

  override receive({ shopType, shopFlag }: { shopType?: number; shopFlag?: number }): void {
    this.wanted = shopType;
    // A flag that is passed wins, then the flag of the wanted shop, then 1.
    this.flag = shopFlag || shopmanager.instance.getShop(shopType)?.shopFlag || 1;
  }

  /** If the shop that was asked for is still closed, says when it opens and shows the first open one. */
  override start(): void {
    super.start();
    const store = shopmanager.instance;
    this.node_top.setHelpCfg(this.helpID);
    const { shops } = this;
    const { openLv } = store.isShopOpen(this.wanted ?? 0);
    if (openLv) scenemanager.instance.tellOpening(openLv);
    const first = shops.find(({ shopType }) => shopType === this.wanted) ?? shops[0];
    // With no open shop of this flag, nothing is selected, asked for or kept drawn.
    if (!first) return;
    this.select(first.shopType);
    this.keepDrawn(this.updateView);
    scrollToTab(this.lv_shops, shops.indexOf(first));
  }

  private get shops(): ShopRow[] {
    const store = shopmanager.instance;
    return store.getShops().filter(({ shopFlag, shopType }) => shopFlag === this.flag && store.isShopOpen(shopType).isOpen);
  }

  private get helpID(): number {
    return this.flag === 1 ? HELP.SHOP : HELP.EXCHANGE;
  }
  private get record() {
    return this.shop && shopmanager.instance.getShopData(this.shop.shopType);
  }

  private select(shopType: number): void {
    // The callers take shopType from the shops getter, so its row exists.
    const shop = (this.shop = shopmanager.instance.getShop(shopType)!);
    scenemanager.instance.setLeaveParam({ shopType });
    this.node_top.setData({ ...clientdb.instance.getBaseVoById('help', this.helpID), showItemID1: shop.costItem_1, showItemID2: shop.costItem_2 });
    showFigure(this.node_keeper, shop.keeper, 0.66);
    this.text_says.text = shop.says;
    this.turnTo(0);
    // an open shop comes by itself, at login and midnight; one that a level-up has opened has to be asked for
    this.keepAsked(() => this.record || Server.Shop.query(shopType));
  }

  private turnTo(tab: number): void {
    this.tab = tab;
    this.redraw();
    this.lv_goods.scrollToItem(0);
  }

  updateView(): void {
    const { shop, record } = this;
    if (!shop) return;
    showTabs(this.lv_shops, this.shops, shop.shopType, id => this.select(id));
    const wares = record ? waresByTab(record, shop) : [];
    const hasTabs = wares.length > 1;
    this.tabs.node.active = hasTabs;
    this.showRefresh();
    // The refreshes of a rolled shop need the strip even when there are no tabs.
    this.makeRoom(hasTabs || shop.shopCfgType === SHOP_KIND.ROLLED);
    this.lv_goods.show(wares[this.tab] ?? [], shopcell, (cell, { goods, record, shop }) => cell.setData(goods, record, shop));
    endBelowList(this.lv_goods, this.panel.node);
    if (!hasTabs) return;
    const titles = shop.shopTabName.split(';');
    // Titles are paired by position: 'A;B' for three tabs leaves the third with an empty title.
    this.tabs.setTabTitleList(wares.map((_, tab) => titles[tab] ?? ''));
    this.tabs.gotoTab(this.tab);
  }

  private makeRoom(hasBar: boolean): void {
    if (hasBar === this.hasBar) return;
    this.hasBar = hasBar;
    const { node } = this.lv_goods;
    const more = hasBar ? -BAR : BAR;
    // y is the middle of the list, so moving it by half the change keeps the lower edge in place:
    // when the bar goes, y rises by 35 and the height by 70.
    node.y += more / 2;
    this.lv_goods.contentSize = { width: node.width, height: node.height + more };
  }

  // ---- new goods ----

  /** The price of a refresh; undefined while free ones are left. The shop's own item is spent before Ingots. */
  private get refreshPrice(): [item: number, amount: number] | undefined {
    if (!this.shop || this.record?.shopDB.refreshNum) return undefined;
    const { refreshItem, refreshCost } = this.shop;
    // With a refreshItem set and at least one held, the price is 1 of it; otherwise it is
    // refreshCost in Ingots.
    return refreshItem && countOf(refreshItem) ? [refreshItem, 1] : [D.ITEM_DIAMOND, refreshCost];
  }

  private showRefresh(): void {
    const { shop, record, refreshPrice } = this;
    if (!shop || !record) return;
    // The bar shows only for rolled shops, and there only if a refresh is free now or the shop's
    // row sets an item or a cost for it.
    this.node_refresh.active = shop.shopCfgType === SHOP_KIND.ROLLED && (!refreshPrice || !!shop.refreshItem || !!shop.refreshCost);
    this.text_free.text = text('freeShopRefreshes') + (record.shopDB.refreshNum ?? 0);
    this.text_cost.node.active = !!refreshPrice;
    this.price_refresh.show(refreshPrice);
  }

  private onRefresh(): void {
    // A free refresh has no price, so it goes through the same check as 0 Ingots.
    const [item, amount] = this.refreshPrice ?? [D.ITEM_DIAMOND, 0];
    if (this.shop && checkPrice([{ itemId: item, need: amount }])) shopmanager.instance.refresh(this.shop.shopType);
  }
}

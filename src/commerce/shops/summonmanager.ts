// The mall's goods with prices that rise from one purchase to the next. The mall's answers fill it.
import type { MallGoods, MallRecord } from '../../../content/protocol/Mall';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb } from '../../foundation/clientdb';
import type { PriceTier } from '../../rules/shops';
import { shopitemdata } from './shopitemdata';

export class summonmanager extends basemanager {
  static get instance(): summonmanager {
    return single(summonmanager);
  }

  private goods: readonly MallGoods[] = [];
  private prices: readonly PriceTier[] = [];
  /**
   * Rebuilt with new items by every setMallDB, so an item kept from an earlier list no longer
   * follows the counts.
   */
  private list: shopitemdata[] = [];

  getShopItemList = (): readonly shopitemdata[] => this.list;

  /**
   * Goods and prices must be stored before setMallDB runs, because it builds the list from both.
   * Title and desc arrive as text ids; their words go into copies, which leaves the rows passed in
   * unchanged.
   */
  setShopItemData({ goods, prices, mallDB }: { goods: readonly MallGoods[]; prices: readonly PriceTier[]; mallDB: MallRecord }): void {
    const words = (id: string | number) => clientdb.instance.getConfigTextByID(Number(id));
    this.goods = goods.map(row => ({ ...row, title: words(row.title), desc: words(row.desc) }));
    this.prices = prices;
    this.setMallDB(mallDB);
  }

  /** Takes the mall's record; the purchases made so far decide the next prices. */
  setMallDB(mall: MallRecord): void {
    this.list = this.goods.map(goods => {
      const item = new shopitemdata(goods);
      // Takes the good's last row in the order received, whatever its range; the price itself is
      // worked out separately below.
      const tier = this.prices.findLast(({ jdIndex }) => isSame(jdIndex, goods.index));
      // A good without tiers stays in the list, with neither count nor price set.
      if (!tier) return item;
      item.setPriceData(tier);
      item.setTimesValue(this.getBuyTimesByIndex(mall, goods.index));
      // Prices the purchase to come: after 2 purchases the third counts, which a tier from 1 to 3
      // still covers.
      item.setPriceValue(this.getShopItemCurrentPrice(goods.index, item.getTimesValue() + 1));
      return item;
    });
    this.list.sort((a, b) => a.getJDData().sort - b.getJDData().sort);
  }

  getShopItemByJDIndex = (index: number | string): shopitemdata | undefined => this.list.find(item => isSame(item.getJDData().index, index));
  /**
   * The filter makes a new array, so sorting leaves the received order of prices intact.
   * getShopItemCurrentPrice needs this rising order for its findLast to pick the tier that starts
   * latest.
   */
  getJDConstDataByJDIndex = (index: number | string): PriceTier[] =>
    this.prices.filter(tier => isSame(tier.jdIndex, index)).sort((a, b) => a.timeMin - b.timeMin);
  /**
   * The record's keys are strings, hence the comparison as numbers. A good without an entry counts
   * as bought 0 times.
   */
  getBuyTimesByIndex = (mall: MallRecord, index: number | string): number => Object.entries(mall.data).find(([key]) => isSame(key, index))?.[1] ?? 0;
  /** The price of the nth purchase; where tiers overlap, the later one holds. */
  getShopItemCurrentPrice = (index: number | string, time: number): number =>
    this.getJDConstDataByJDIndex(index).findLast(tier => tier.timeMin <= time && (tier.timeMax >= time || !tier.timeMax))?.diamond ?? 0;
}

const isSame = (a: number | string, b: number | string): boolean => Number(a) === Number(b);

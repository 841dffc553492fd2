// The mall's goods with prices that rise from one purchase to the next. The mall's answers fill it.
import { basemanager, single } from '../../foundation/basemanager';
import { text } from '../../foundation/clientdb';

/** title, desc: ids of texts as the server sends them, the texts themselves afterwards. */
export interface goodsrow {
  index: number | string;
  sort: number;
  title: string | number;
  desc: string | number;
}
/** The price of purchases timeMin to timeMax; timeMax 0: of all later ones. */
export interface pricetier {
  jdIndex: number | string;
  timeMin: number;
  timeMax: number;
  diamond: number;
}
export interface malldb {
  /** Purchases by goods. */
  data: Readonly<Record<string, number>>;
}
export interface pricedgoods {
  goods: goodsrow;
  price?: pricetier;
  times?: number;
  current?: number;
}

export class summonmanager extends basemanager {
  static get instance(): summonmanager {
    return single(summonmanager);
  }

  private goods: readonly goodsrow[] = [];
  private prices: readonly pricetier[] = [];
  private list: pricedgoods[] = [];

  getShopItemList = (): readonly pricedgoods[] => this.list;

  setShopItemData({ goods, prices, mallDB }: { goods: readonly goodsrow[]; prices: readonly pricetier[]; mallDB: malldb }): void {
    const words = (id: string | number) => text(Number(id)) || Number(id);
    this.goods = goods.map(row => ({ ...row, title: words(row.title), desc: words(row.desc) }));
    this.prices = prices;
    this.setMallDB(mallDB);
  }

  /** How often everything has been bought changes what it costs next. */
  setMallDB(mall: malldb): void {
    this.list = this.goods.map(goods => {
      const price = this.prices.findLast(tier => isSame(tier.jdIndex, goods.index));
      if (!price) return { goods };
      const times = this.getBuyTimesByIndex(mall, goods.index);
      return { goods, price, times, current: this.getShopItemCurrentPrice(goods.index, times + 1) };
    });
    this.list.sort((a, b) => a.goods.sort - b.goods.sort);
  }

  getShopItemByJDIndex = (index: number | string): pricedgoods | undefined => this.list.find(({ goods }) => isSame(goods.index, index));
  getJDConstDataByJDIndex = (index: number | string): pricetier[] =>
    this.prices.filter(tier => isSame(tier.jdIndex, index)).sort((a, b) => a.timeMin - b.timeMin);
  getBuyTimesByIndex = (mall: malldb, index: number | string): number => Object.entries(mall.data).find(([key]) => isSame(key, index))?.[1] ?? 0;
  /** Where tiers overlap, the later one holds. */
  getShopItemCurrentPrice = (index: number | string, time: number): number =>
    this.getJDConstDataByJDIndex(index).findLast(tier => tier.timeMin <= time && (tier.timeMax >= time || !tier.timeMax))?.diamond ?? 0;
}

const isSame = (a: number | string, b: number | string): boolean => Number(a) === Number(b);

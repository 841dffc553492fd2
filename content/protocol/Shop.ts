/*
 * Serves many kinds of shop through the same four calls. shopType picks the shop and comes back in
 * every reply, so an answer can be matched to its shop. Only query brings goods and prices; after
 * buy, buyAll or refresh just the ShopState is sent, so the rest has to be kept from the query.
 */
import type { PriceTier } from '../../src/rules/shops';
import type { ById, Dropped } from '../records';
import { data, int, json, module } from '../schema';

/** One thing on sale; which fields it has depends on the kind of shop. Texts are ids. */
export interface ShopGoods {
  ID?: number;
  index?: number;
  itemId?: number;
  itemNum?: number;
  title?: string;
  desc?: string;
  maxTime?: number;
  discount?: number;
  objID?: number;
  objNum?: number;
  curType?: number;
  curValue?: number;
  buy?: number;
  currencyType?: number[];
  currencyValue?: number[];
  limit?: number;
  reset?: number;
  condType?: number;
  condValue?: number;
  needVip?: number;
  diamond?: number;
  diamondOrig?: number;
  showTips?: number;
  needLevel?: number;
  sort?: number;
  pos?: number;
}
/** data: purchases made; in the shops that roll their goods, the goods themselves. */
export interface ShopState {
  /**
   * An entry is either a number or a ShopGoods, so check its type before counting with it or
   * reading fields.
   */
  data: ById<number | ShopGoods>;
  refreshNum?: number;
}
export interface ShopRecord {
  shopType: number;
  goods?: ById<ShopGoods>;
  /**
   * Uses the tier type of the shop rules, so a change to PriceTier there also changes this
   * message.
   */
  prices?: PriceTier[];
  shopDB: ShopState;
}

const Shop = module(
  68,
  {
    query: [int('shopType')],
    buy: [int('shopType'), int('goodsID'), int('count')],
    buyAll: [int('shopType'), json<{ id: number; num: number }[]>('list')],
    refresh: [int('shopType')],
  },
  {
    onQuery: data<ShopRecord>(),
    onBuy: data<Dropped & { shopType: number; shopDB: ShopState }>(),
    onBuyAll: data<Dropped & { shopType: number; shopDB: ShopState }>(),
    onRefresh: data<{ shopType: number; shopDB: ShopState }>(),
  },
);
export default Shop;
declare module '../schema' {
  interface Protocol {
    Shop: typeof Shop;
  }
}

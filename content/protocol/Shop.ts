import { data, int, json, module } from '../schema';

const Shop = module(
  68,
  {
    query: [int('shopType')],
    buy: [int('shopType'), int('goodsID'), int('count')],
    buyAll: [int('shopType'), json<any>('list')],
    refresh: [int('shopType')],
  },
  {
    onQuery: data<any>(),
    onBuy: data<any>(),
    onBuyAll: data<any>(),
    onRefresh: data<any>(),
  },
);
export default Shop;
declare module '../schema' {
  interface Protocol {
    Shop: typeof Shop;
  }
}

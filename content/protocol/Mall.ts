/*
 * Declares the shop's messages, without calls. onGetMallData brings goods, price tiers and
 * purchases together; onBuyObject brings the purchases again, with dropDataArr optional. The
 * import from src/rules is type-only and is gone at run time.
 */
import type { PriceTier } from '../../src/rules/shops';
import type { ById, Drop } from '../records';
import { data, module } from '../schema';

/** title and desc are ids of texts. */
export interface MallGoods {
  index: number | string;
  sort: number;
  maxTime?: number;
  title: string | number;
  desc: string | number;
}
/** Purchases by goods. */
export interface MallRecord {
  data: ById<number>;
}

const Mall = module(
  50,
  {},
  {
    onGetMallData: data<{ goods: MallGoods[]; prices: PriceTier[]; mallDB: MallRecord }>(),
    onBuyObject: data<{ mallDB: MallRecord; dropDataArr?: Drop[] }>(),
    onBuyVipPackage: data<{ itemID: number }>(),
  },
);
export default Mall;
declare module '../schema' {
  interface Protocol {
    Mall: typeof Mall;
  }
}

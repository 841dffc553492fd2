/*
 * Handles purchases, either by an order or by vouchers. queryOrderID sends its whole OrderQuery as
 * one json argument and gets an Order back, while a finished purchase arrives as a TopupResult.
 */
import type { ById, Done, Dropped } from '../records';
import { data, int, json, module } from '../schema';

export interface OrderQuery {
  topupID: number;
  actID?: number;
  packageID?: number;
  extendParam?: unknown;
  payplatform: string;
}
export interface Order {
  topupID: number;
  orderID: string;
  pay_url?: string;
  timestamp?: number;
  sign?: string;
  sdkData?: ById<{ sign: string }>;
  pay_remark?: string;
  /**
   * Lets further keys through as unknown; the named fields above keep their own types.
   */
  [field: string]: unknown;
}
/** A finished purchase. */
export interface TopupResult extends Dropped {
  /**
   * dropData keeps its type from Dropped, while other keys have to be narrowed before use.
   */
  [field: string]: unknown;
}

const Topup = module(
  74,
  {
    queryOrderID: [json<OrderQuery>('order')],
    useVouchersToBuy: [int('topupID'), int('actID'), int('packageID')],
  },
  {
    onQueryOrderID: data<Order>(),
    onItemBuy: data<Done>(),
    onQueryTopup: data<TopupResult>(),
    onWxPullCharge: data<Order>(),
    onUseVouchersToBuy: data<TopupResult>(),
  },
);
export default Topup;
declare module '../schema' {
  interface Protocol {
    Topup: typeof Topup;
  }
}

import { data, int, json, module } from '../schema';

const Topup = module(
  74,
  {
    queryOrderID: [json<any>('orderquery')],
    useVouchersToBuy: [int('topupID'), int('actID'), int('packageID')],
  },
  {
    onQueryOrderID: data<any>(),
    onItemBuy: data<any>(),
    onQueryTopup: data<any>(),
    onWxPullCharge: data<any>(),
    onUseVouchersToBuy: data<any>(),
  },
);
export default Topup;
declare module '../schema' {
  interface Protocol {
    Topup: typeof Topup;
  }
}

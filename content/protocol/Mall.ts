import { data, module } from '../schema';

const Mall = module(
  50,
  {},
  {
    onGetMallData: data<any>(),
    onBuyObject: data<any>(),
    onBuyVipPackage: data<any>(),
  },
);
export default Mall;
declare module '../schema' {
  interface Protocol {
    Mall: typeof Mall;
  }
}

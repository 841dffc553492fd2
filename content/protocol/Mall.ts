import type { ById, Drop } from '../records';
import { data, module } from '../schema';

export interface MallRecord {
  data: ById<number>;
}

const Mall = module(
  50,
  {},
  {
    onGetMallData: data<{ goods: unknown[]; prices: unknown[]; mallDB: MallRecord }>(),
    onBuyObject: data<{ mallDB: MallRecord; dropDataArr: Drop[] }>(),
    onBuyVipPackage: data<{ itemID: number }>(),
  },
);
export default Mall;
declare module '../schema' {
  interface Protocol {
    Mall: typeof Mall;
  }
}

import { table } from '../schema';

const shopmain = table(
  'shopmain',
  {
    id: 'int',
    openLv: 'int',
    shopType: 'int',
    shopFlag: 'int',
    sortNum: 'int',
    name: 'text',
    shopCfgType: 'int',
    shopTabName: 'text',
    costItem_1: 'int',
    costItem_2: 'int',
    refreshItem: 'int',
    refreshCost: 'int',
  },
  [],
);
export default shopmain;
declare module '../schema' {
  interface Tables {
    shopmain: typeof shopmain;
  }
}

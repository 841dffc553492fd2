// The pop-ups that ask how many to buy.
import { type Openers, openers } from '../../foundation/tipsmanager';
import type { buyshoptip } from './buyshoptip';
import type { buyshoptip3 } from './buyshoptip3';
import type { buyshoptip4, CoinOffer } from './buyshoptip4';
import type { ShopRow, shoprecord } from './shopmanager';
import type { shopgoods } from './ware';

/**
 * Each object passed to showTip needs the keys that the receive of that pop-up takes apart:
 * itemData, shopData and shopmainCfg for goodstip, the fields of CoinOffer for buyshoptip4.
 */
const tips = openers({
  showBuyShopTip1(itemData: shopgoods, shopData: shoprecord, shopmainCfg: ShopRow): void {
    this.showTip<buyshoptip>('prefab/shop/buyshoptip', { itemData, shopData, shopmainCfg });
  },
  showBuyShopTip3(itemData: shopgoods, shopData: shoprecord, shopmainCfg: ShopRow): void {
    this.showTip<buyshoptip3>('prefab/shop/buyshoptip3', { itemData, shopData, shopmainCfg });
  },
  showBuyShopTip4(itemData: CoinOffer['itemData'], activityID: number, itemCost: CoinOffer['itemCost']): void {
    this.showTip<buyshoptip4>('prefab/shop/buyshoptip4', { itemData, activityID, itemCost });
  },
});
/**
 * Merges these methods into the type tipsmanager, so that shopcell can call them on its instance.
 * The type follows from tips, so a new opener needs no entry here.
 */
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

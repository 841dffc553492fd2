import type { Drop } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { audiomanager } from '../../foundation/audiomanager';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { handler } from '../../net/csdefmanager';
import { shopmanager } from './shopmanager';
import { summonmanager } from './summonmanager';

/** What the server says of the shops. A record comes whole at login and at midnight, and when it is asked for. */
export class Shop extends handler implements Handles<'Shop'> {
  onQuery({ data }: Reply<'Shop', 'onQuery'>): void {
    shopmanager.instance.setShopData(data.shopType, data);
    emit(NET_EVT.SHOP_QUERY, data);
  }
  onBuy({ data }: Reply<'Shop', 'onBuy'>): void {
    showBought(data.dropData);
    shopmanager.instance.updateShopData(data.shopType, data);
    emit(NET_EVT.SHOP_BUY);
  }
  onBuyAll({ data }: Reply<'Shop', 'onBuyAll'>): void {
    shopmanager.instance.updateShopData(data.shopType, data);
    showBought(data.dropData);
    emit(NET_EVT.SHOP_BUYALL);
  }
  onRefresh({ data }: Reply<'Shop', 'onRefresh'>): void {
    shopmanager.instance.updateShopData(data.shopType, data);
    audiomanager.instance.playEffect('audio/ui/shop_restock');
    emit(NET_EVT.SHOP_REFRESH);
  }
}

/** The mall: a list of goods that the server may send. No screen asks for it; it is kept with the draws. */
export class Mall extends handler implements Handles<'Mall'> {
  onGetMallData({ data }: Reply<'Mall', 'onGetMallData'>): void {
    summonmanager.instance.setShopItemData(data);
    emit(NET_EVT.MALL_GET_MALL_DATA, data);
  }
  onBuyObject({ data }: Reply<'Mall', 'onBuyObject'>): void {
    summonmanager.instance.setMallDB(data.mallDB);
    showBought(data.dropDataArr);
    emit(NET_EVT.MALL_BUY_OBJECT);
  }
  onBuyVipPackage({ data }: Reply<'Mall', 'onBuyVipPackage'>): void {
    showBought([{ objectID: data.itemID, objectCount: 1 }]);
    emit(NET_EVT.MALL_BUY_VIP_PACKAGE);
  }
}

function showBought(drops?: Drop[]): void {
  if (!drops) return;
  audiomanager.instance.playEffect('audio/ui/shop_buy');
  tipsmanager.instance.flyMsg(text('shopPurchaseDone'));
  tipsmanager.instance.showGetRewardTip(drops);
}

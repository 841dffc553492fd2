// The shops. Read Shop.ts first, then ware.ts, then shopview.ts; what they sell stands in content/world/shops.ts.
import { shops } from '../../foundation/ports';
import { shops as suppliers } from '../../items/ports';
import { Server } from '../../net/csdefmanager';
import { shopmanager } from './shopmanager';

export function install(): void {
  shops.fill({ isShopOpen: shopType => shopmanager.instance.isShopOpen(shopType) });
  suppliers.fill({
    getGoods(shopType) {
      const goods = shopmanager.instance.getShopData(shopType)?.goods;
      return goods
        ? Object.values(goods).map(({ ID = 0, objID = 0, currencyType = [], currencyValue = [] }) => ({ ID, objID, currencyType, currencyValue }))
        : null;
    },
    query(shopType) {
      if (shopmanager.instance.isShopOpen(shopType).isOpen) Server.Shop.query(shopType);
    },
    buyAll: (shopType, list) => shopmanager.instance.buyAll(shopType, list),
  });
}

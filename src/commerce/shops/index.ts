// The shops. Read Shop.ts first, then ware.ts, then shopview.ts; what they sell stands in content/world/shops.ts.
import { shops } from '../../foundation/ports';
import { shops as suppliers } from '../../items/ports';
import { registerSystem } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { shopmanager } from './shopmanager';
import { waresByTab } from './ware';

/** Whether the player finds a thing on a shop's shelves. What sells only once is there until he has bought it. */
function sells(objectID: number, { shopType }: { shopType?: number }): boolean {
  const [record, shop] = [shopmanager.instance.getShopData(shopType ?? 0), shopmanager.instance.getShop(shopType)];
  if (!record || !shop) return true;
  return waresByTab(record, shop).some(tab => tab.some(ware => ware.objectID === objectID && (ware.left > 0 || !ware.sellsOnce)));
}

export function install(): void {
  for (const screen of [S.SHOP, S.SHOP2]) registerSystem(screen, { brings: sells });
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

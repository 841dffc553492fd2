import type { ShopGoods, ShopState } from '../../content/protocol/Shop';
import type { ById, Drop } from '../../content/records';
import shopmain from '../../content/tables/shopmain';
import { FREE_REFRESHES } from '../../content/world/shops';
import { constants } from '../../src/rules/constants';
import { CONDITION, cappedLimit, costOf, RESET, SHOP, SHOP_KIND } from '../../src/rules/shops';
import { gather, type Player, refuse, serverModule } from '../frame';
import { vipOf } from '../shared/allowances';
import { guildOf } from '../shared/guilds/guilds';
import { countOf, give, has, take } from '../shared/holdings';
import { rollGoods, type Shop, shelvesOf } from '../shared/shelves';
import { dayAt, weekAt } from '../shared/spans';
import { rowOf, rowsOf } from '../shared/tables';
import { asCount, asCounts } from '../shared/values';
import { vipLevel } from './Topup';

const MOST_AT_ONCE = 99_999;

/** The shops: what the player has bought of their goods, and the goods that were rolled for him. shared/shelves.ts says what they sell. */
serverModule('Shop', {
  fresh: () => ({ day: 0, week: 0, daily: {}, weekly: {}, rolls: 0, rolled: {}, freeRefreshes: 0 }),
  // The client keeps a shop's record, so it gets all of them anew with each day.
  login: sendAll,
  changed(p, { day }) {
    if (day) sendAll(p);
  },
  midnight: restock,
  ready: { mid: browse, full: browse },
  requests: {
    query: (p, shopType) => send(p, openShop(p, shopType)),
    buy(p, shopType, goodsID, count) {
      const shop = openShop(p, shopType);
      const dropData = buy(p, shop, goodsID, asCount(count, MOST_AT_ONCE));
      p.push.Shop.onBuy({ shopType, dropData, shopDB: stateOf(p, shop) });
    },
    buyAll(p, shopType, list) {
      const shop = openShop(p, shopType);
      const dropData = asCounts(list, MOST_AT_ONCE).flatMap(([goodsID, count]) => buy(p, shop, goodsID, count));
      if (!dropData.length) refuse('common_game_praram');
      p.push.Shop.onBuyAll({ shopType, dropData, shopDB: stateOf(p, shop) });
    },
    refresh(p, shopType) {
      const shop = openShop(p, shopType);
      if (shop.shopCfgType !== SHOP_KIND.ROLLED) refuse('common_game_praram');
      payRefresh(p, shop);
      roll(p);
      p.push.Shop.onRefresh({ shopType, shopDB: stateOf(p, shop) });
    },
  },
});

const isOpen = (p: Player, shop: Shop): boolean => p.my.Player.level >= shop.openLv;

function openShop(p: Player, shopType: number): Shop {
  const shop = rowOf(shopmain, shopType) ?? refuse('common_game_praram');
  return isOpen(p, shop) ? shop : refuse('insufficient_conditions');
}

// ---- what the client is told ----

function sendAll(p: Player): void {
  for (const shop of rowsOf(shopmain)) if (isOpen(p, shop)) send(p, shop);
}
const send = (p: Player, shop: Shop): void => p.push.Shop.onQuery({ shopType: shop.shopType, ...shelvesOf(p, shop), shopDB: stateOf(p, shop) });

function stateOf(p: Player, shop: Shop): ShopState {
  const { daily, weekly, rolled, freeRefreshes } = p.my.Shop;
  if (shop.shopCfgType === SHOP_KIND.ROLLED) return { data: rolled, refreshNum: freeRefreshes };
  const { goods = {} } = shelvesOf(p, shop);
  return { data: Object.fromEntries(Object.entries({ ...daily, ...weekly }).filter(([id]) => id in goods)) };
}

// ---- buying ----

function buy(p: Player, shop: Shop, goodsID: number, count: number): Drop[] {
  const kind = shop.shopCfgType;
  const { goods: shelved = {}, prices } = shelvesOf(p, shop);
  const goods = (kind === SHOP_KIND.ROLLED ? p.my.Shop.rolled : shelved)[goodsID] ?? refuse('common_game_praram');
  if (!qualifies(p, goods)) refuse('shop_cond');
  const before = countPurchase(p, kind, goodsID, goods, count);
  take(p, costOf(kind, goods, count, before, prices), 'shop_currency');
  p.did(constants.T_SHOP_BUYCNT, count);
  return give(p, { [goods.itemId ?? goods.objID!]: (goods.itemNum ?? goods.objNum!) * count });
}

function qualifies(p: Player, { needLevel = 0, needVip = 0, condType, condValue = 0 }: ShopGoods): boolean {
  if (p.my.Player.level < needLevel || vipLevel(p) < needVip) return false;
  switch (condType) {
    case CONDITION.ARENA_RANK:
      return (gather(p, 'arena').arenaRank || Infinity) <= condValue;
    case CONDITION.GUILD_LEVEL:
      return (guildOf(p, p.id)?.level ?? 1) >= condValue;
    case CONDITION.HONOUR:
      return countOf(p, constants.ITEM_HONOR) >= condValue;
    // nobody counts these stars, so the client shows them as met, too
    case CONDITION.EXPEDITION_STARS:
      return true;
    default:
      return !condType;
  }
}

/** Counts a purchase and returns how many were bought before. Refuses one beyond the limit. */
function countPurchase(p: Player, kind: number, goodsID: number, goods: ShopGoods, count: number): number {
  if (kind === SHOP_KIND.ROLLED) {
    if (goods.buy || count > 1) refuse('shop_limit');
    goods.buy = 1;
    return 0;
  }
  if (kind === SHOP_KIND.PRESTIGE) {
    if (p.my.Topup.package.includes(goodsID) || count > 1) refuse('shop_limit');
    p.my.Topup.package.push(goodsID);
    return 0;
  }
  const limit = goods.limit ?? cappedLimit(goods.maxTime ?? 0, goodsID, vipOf(p));
  const bought = goods.reset === RESET.WEEKLY ? p.my.Shop.weekly : p.my.Shop.daily;
  const before = bought[goodsID] ?? 0;
  if (limit && before + count > limit) refuse('shop_limit');
  bought[goodsID] = before + count;
  return before;
}

// ---- new goods ----

/** Pays for a refresh: with a free one if there is any, else with the shop's own item, else with Ingots. */
function payRefresh(p: Player, { refreshItem, refreshCost }: Shop): void {
  if (p.my.Shop.freeRefreshes) p.my.Shop.freeRefreshes--;
  else if (refreshItem && has(p, { [refreshItem]: 1 })) take(p, { [refreshItem]: 1 });
  else take(p, { [constants.ITEM_DIAMOND]: refreshCost || refuse('petshop_refresh_num') }, 'petshop_refresh_diamond');
}

function roll(p: Player): void {
  p.my.Shop.rolled = rollGoods(p, ++p.my.Shop.rolls);
}

/** Resets the purchases of a past day or week. It goes by the saved dates, so that a ready-made account's first midnight keeps its purchases. */
function restock(p: Player): void {
  const me = p.my.Shop;
  const [day, week] = [dayAt(p.now).start, weekAt(p.now).start];
  if (me.day === day) return;
  if (me.week !== week) me.weekly = {};
  Object.assign(me, { day, week, daily: {}, freeRefreshes: FREE_REFRESHES });
  roll(p);
}

/** Fills a ready-made account: it has bought two lots of Cards, all of the day's Rush Slips, and one of the rolled goods. */
function browse(p: Player): void {
  restock(p);
  p.my.Shop.daily = { [100 * SHOP.INGOTS + 1]: 2, [100 * SHOP.INGOTS + 3]: 5 };
  Object.values(p.my.Shop.rolled).at(-1)!.buy = 1;
}

declare module '../frame' {
  interface Save {
    Shop: {
      /** The starts of the day and the week whose purchases are counted. */
      day: number;
      week: number;
      /** Purchases by goods. What sells once for good stands in Topup.package. */
      daily: ById<number>;
      weekly: ById<number>;
      /** How often the Expedition's shop has been rolled, and its current goods. */
      rolls: number;
      rolled: ById<ShopGoods>;
      freeRefreshes: number;
    };
  }
}

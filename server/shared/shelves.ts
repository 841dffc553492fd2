// What stands on a shop's shelves, as the client is told: the lines of content/world/shops.ts in the fields of each kind of shop.
import type { ShopGoods, ShopRecord } from '../../content/protocol/Shop';
import type { ById } from '../../content/records';
import { textId } from '../../content/schema';
import item from '../../content/tables/item';
import type shopmain from '../../content/tables/shopmain';
import xinfaconfig from '../../content/tables/xinfaconfig';
import { MONEY } from '../../content/world/money';
import { EXCHANGES, FILLERS, FOR_PRESTIGE, type Line, type Lot, MAXIM_CHANCES, PLACES, SOME_MAXIM, TIERED } from '../../content/world/shops';
import { range } from '../../content/world/words';
import { pick } from '../../src/rules/chance';
import { RESET, SHOP_KIND } from '../../src/rules/shops';
import type { Player } from '../frame';
import { type FullRow, rowOf, rowsOf } from './tables';

export type Shop = FullRow<typeof shopmain.columns>;

/**
 * Blocks of 100 keep the ids apart: shop 3 begins at 301, and only a 101st place would reach 401,
 * the first id of shop 4. The id hangs on the position, so a line put in the middle of a list
 * shifts the ids of all that follow.
 */
const idOf = (shop: number, place: number): number => 100 * shop + place + 1;

/** A shop's fixed goods. Those of a later level are included: the client lists them when the player gets there. */
export function shelvesOf(p: Player, { shopType, shopCfgType, openLv }: Shop): Pick<ShopRecord, 'goods' | 'prices'> {
  const shelve = <L extends Line>(lines: readonly L[], fields: (line: L, id: number) => ShopGoods): ById<ShopGoods> =>
    Object.fromEntries(
      lines.map((line, place) => {
        const id = idOf(shopType, place);
        return [id, { sort: place + 1, needLevel: line.from ?? 0, ...fields(line, id) }];
      }),
    );

  if (shopCfgType === SHOP_KIND.TIERED) {
    // The price rows point to their goods by jdIndex, so both halves must number the same list in
    // the same order.
    return {
      goods: shelve(TIERED, (line, index) => ({ ...titled(line), index, maxTime: line.daily, discount: line.discount ?? 100 })),
      prices: TIERED.flatMap((line, place) => tiersOf(line, idOf(shopType, place))),
    };
  }
  if (shopCfgType === SHOP_KIND.PRESTIGE) {
    return { goods: shelve(FOR_PRESTIGE, line => ({ ...titled(line), needVip: line.prestige, diamond: line.price, diamondOrig: line.was })) };
  }
  const exchanges = EXCHANGES[shopType]?.(Math.max(openLv, p.my.Player.daily_level)) ?? [];
  // Currencies and amounts are parallel arrays, paired by position. A weekly limit wins over a
  // daily one; a line with neither gets limit 0.
  return {
    goods: shelve(exchanges, ({ item, count = 1, price, daily, weekly, needs: [condType, condValue] = [0, 0], tab }, ID) => ({
      ID,
      objID: item,
      objNum: count,
      currencyType: price.map(([money]) => money),
      currencyValue: price.map(([, amount]) => amount),
      limit: weekly ?? daily ?? 0,
      reset: weekly ? RESET.WEEKLY : RESET.DAILY,
      condType,
      condValue,
      ...(tab && { showTips: tab }),
    })),
  };
}

const titled = ({ item: itemId, count: itemNum = 1 }: Line): ShopGoods => ({ itemId, itemNum, title: String(textId(rowOf(item, itemId)!.name)) });

/**
 * With `more`, each purchase of the day has its own row and a higher price: at price 50 and more
 * 10, the third costs 50 + 10 * 2 = 70.
 */
const tiersOf = ({ price, more, daily }: (typeof TIERED)[number], jdIndex: number) =>
  more
    ? range(daily).map(nth => ({ jdIndex, timeMin: nth, timeMax: nth, diamond: price + more * (nth - 1) }))
    : [{ jdIndex, timeMin: 1, timeMax: 0, diamond: price }];

// ---- rolled goods ----

/** New goods for every place. Each roll has ids of its own, so that a request that was meant for the last one buys nothing. */
export function rollGoods(p: Player, roll: number): ById<ShopGoods> {
  const isSold = (lot: Lot | null): lot is Lot => !!lot && p.my.Player.level >= (lot.from ?? 0);
  // A filler takes the place of an empty lot, of one above the player's level, and of a maxim that
  // could not be found, so no place stays bare.
  const lots = PLACES.map(lot => (isSold(lot) && (lot.item === SOME_MAXIM ? someMaxim(p, lot) : lot)) || pick(FILLERS, p.random));
  return Object.fromEntries(
    lots.map(({ item, count = 1, price }, place) => [
      idOf(roll, place),
      { pos: place + 1, objID: item, objNum: count, curType: MONEY.WAYMARKS, curValue: price, buy: 0 },
    ]),
  );
}

function someMaxim(p: Player, { price }: Lot): Lot | undefined {
  let left = 100 * p.random();
  // Walks down the chances until the roll is used up: with chances of 70 and 30, a roll of 85
  // leaves 15, then -15, and picks the second. The chances must add up to at least 100, or a high
  // roll finds nothing and this throws.
  const quality = Number(Object.entries(MAXIM_CHANCES).find(([, chance]) => (left -= chance) < 0)![0]);
  const maxims = rowsOf(xinfaconfig).filter(row => row.quality === quality);
  // The lot's price is that of quality 3; quality 5 costs three times as much.
  return maxims.length ? { item: pick(maxims, p.random).id, price: price * (quality - 2) } : undefined;
}

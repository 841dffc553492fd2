// Shops, and what a purchase costs. The screen that shows a price and the server that takes it both ask here.
import { constants } from './constants';

/** Rows of table shopmain. A screen opens one with changeViewBySysID(S.SHOP2, { shopType: SHOP.ARENA }); the first two stand behind S.SHOP. */
export const SHOP = { INGOTS: 101, PRESTIGE: 102, FAVOURS: 201, ARENA: 301, EXPEDITION: 302, KUNLUN: 303, GUILD: 304, TOWER: 305, MEET: 501 } as const;

/** shopCfgType. Tiered goods get dearer with each purchase of a day, rolled ones change at midnight, those of prestige sell once. */
export const SHOP_KIND = { TIERED: 1, ROLLED: 2, EXCHANGE: 3, PRESTIGE: 4 } as const;
/** When the limit of an exchange begins anew. */
export const RESET = { DAILY: 1, WEEKLY: 2 } as const;
/** What an exchange may ask for beside its price. */
export const CONDITION = { ARENA_RANK: 1, EXPEDITION_STARS: 2, GUILD_LEVEL: 3, HONOUR: 4 } as const;

export type Price = readonly (readonly [item: number, amount: number])[];

/** The price of the purchases timeMin to timeMax of a day; timeMax 0: of all later ones. */
export interface PriceTier {
  jdIndex: number;
  timeMin: number;
  timeMax: number;
  diamond: number;
}

/** Each kind of shop names its price in fields of its own. */
interface Priced {
  index?: number;
  curType?: number;
  curValue?: number;
  currencyType?: readonly number[];
  currencyValue?: readonly number[];
  diamond?: number;
}

/** What the nth purchase costs by the rows of its kind in table costcount. The price of the last row stays for all later ones. */
export const nthCost = (rows: readonly { count: number; cost: number }[], nth: number): number => rows.findLast(({ count }) => count <= nth)?.cost ?? 0;

/** The price in Ingots of the nth purchase of a day; undefined where no tier has it. */
export const tierPrice = (tiers: readonly PriceTier[], index: number | undefined, nth: number): number | undefined =>
  tiers.find(({ jdIndex, timeMin, timeMax }) => jdIndex === index && timeMin <= nth && (!timeMax || nth <= timeMax))?.diamond;

/** The price of `count` more purchases for a player who has made `bought` already. */
export function costOf(kind: number, goods: Priced, count: number, bought = 0, tiers: readonly PriceTier[] = []): Price {
  const { index, curType = 0, curValue = 0, currencyType = [], currencyValue = [], diamond = 0 } = goods;
  if (kind === SHOP_KIND.ROLLED) return [[curType, curValue * count]];
  if (kind === SHOP_KIND.EXCHANGE) return currencyType.map((item, i) => [item, (currencyValue[i] ?? 0) * count]);
  if (kind === SHOP_KIND.PRESTIGE) return [[constants.ITEM_DIAMOND, diamond * count]];
  let sum = 0;
  for (let nth = bought + 1; nth <= bought + count; nth++) sum += tierPrice(tiers, index, nth) ?? 0;
  return [[constants.ITEM_DIAMOND, sum]];
}

/** The daily limit of tiered goods, which a row of table vip may lower. 0, for no limit, stays 0. */
export function cappedLimit(maxTime: number, goodsID: number, prestige?: { jdIndex?: readonly number[]; jdBuyCount?: readonly number[] } | null): number {
  const { jdIndex = [], jdBuyCount = [] } = prestige ?? {};
  return Math.min(maxTime, ...jdBuyCount.filter((_, i) => jdIndex[i] === goodsID));
}

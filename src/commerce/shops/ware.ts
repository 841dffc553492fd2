import type { ShopGoods } from '../../../content/protocol/Shop';
import type { ById } from '../../../content/records';
import { countOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { player } from '../../foundation/ports';
import { playerdata } from '../../main/player/playerdata';
import { cappedLimit, costOf, type Price, RESET, SHOP_KIND, tierPrice } from '../../rules/shops';
import { recordOf } from '../../widgets/icons/iconparts';
import { COND_STATE, type ShopRow, shopmanager, type shoprecord } from './shopmanager';

/** One thing on sale with its key, and how often the player has bought it. */
export type shopgoods = ShopGoods & { goodsID: number; alreadyTimes: number };

/** The most that one request buys. */
const MOST = { tiered: 2000, else: 99_999 };

/** One thing on sale as cells and pop-ups read it, whatever the kind of its shop. */
export class ware {
  constructor(
    readonly goods: shopgoods,
    readonly record: shoprecord,
    readonly shop: ShopRow,
  ) {}

  get kind(): number {
    return this.shop.shopCfgType;
  }
  get objectID(): number {
    return this.goods.itemId ?? this.goods.objID ?? 0;
  }
  /** How many items one purchase brings. */
  get count(): number {
    return this.goods.itemNum ?? this.goods.objNum ?? 1;
  }
  get name(): string {
    return this.goods.title ?? recordOf(this.objectID)?.getBase()?.name ?? '';
  }

  // ---- how often ----

  get sellsOnce(): boolean {
    return this.kind === SHOP_KIND.ROLLED || this.kind === SHOP_KIND.PRESTIGE;
  }
  /** How many purchases are left; Infinity without a limit. */
  get left(): number {
    const { goodsID, buy, maxTime = 0, limit, alreadyTimes } = this.goods;
    const prestige = playerdata.instance.getVipDB();
    if (this.kind === SHOP_KIND.ROLLED) return buy ? 0 : 1;
    if (this.kind === SHOP_KIND.PRESTIGE) return prestige.package?.map(Number).includes(goodsID) ? 0 : 1;
    return Math.max(0, ((limit ?? cappedLimit(maxTime, goodsID, prestige.getBase())) || Infinity) - alreadyTimes);
  }
  /** The text of the purchase limit; empty where there is none, and for what sells once. */
  get limitWords(): string {
    const { left, goods } = this;
    if (this.sellsOnce || left === Infinity) return '';
    if (!left) return text('exchangeLimitReached');
    if (this.kind === SHOP_KIND.TIERED) return text('shopPurchasesLeftToday', left);
    if (goods.reset === RESET.DAILY) return oneLine(text('shopExchangesLeftToday', left));
    return (goods.reset === RESET.WEEKLY ? text('shopWeekly') : '') + oneLine(text('shopExchangesLeft', left));
  }
  /** The text of the condition that the player has yet to meet; empty if there is none. */
  get unmet(): string {
    const { needVip = 0 } = this.goods;
    if (player.getMyVipLevel() < needVip) return text('needsPrestige', needVip);
    const { state, str } = shopmanager.instance.getCondState(this.goods);
    return state === COND_STATE.NOT_MET ? oneLine(str) : '';
  }
  /** Why the ware can't be bought, money aside; empty if it can. */
  get refusal(): string {
    return this.unmet || (this.left ? '' : text('exchangeLimitReached'));
  }

  // ---- for how much ----

  costOf = (count: number): Price => costOf(this.kind, this.goods, count, this.goods.alreadyTimes, this.record.prices);
  /** The price of the next purchase; when none is left, of the last one. */
  get shownPrice(): Price {
    return costOf(this.kind, this.goods, 1, this.goods.alreadyTimes - (this.left ? 0 : 1), this.record.prices);
  }
  /** The first currency of which the player has too little for one purchase. */
  get lacking(): number | undefined {
    return this.costOf(1).find(([item, amount]) => countOf(item) < amount)?.[0];
  }
  /** How many the player may buy and can pay. */
  get most(): number {
    if (this.kind !== SHOP_KIND.TIERED) {
      return Math.min(MOST.else, this.left, ...this.costOf(1).map(([item, amount]) => (amount ? Math.floor(countOf(item) / amount) : Infinity)));
    }
    const allowed = Math.min(MOST.tiered, this.left);
    let purse = countOf(D.ITEM_DIAMOND);
    let count = 0;
    for (; count < allowed; count++) {
      purse -= tierPrice(this.record.prices ?? [], this.goods.index, this.goods.alreadyTimes + count + 1) ?? Infinity;
      if (purse < 0) break;
    }
    return count;
  }

  buy = (count: number): void => shopmanager.instance.buy(this.shop.shopType, this.goods.goodsID, count);
}

const oneLine = (words: string): string => words.replace('\n', '');

/** What a shop shows the player, tab by tab. What is used up comes last; a tab stays even when all its goods are for later levels. */
export function waresByTab(record: shoprecord, shop: ShopRow): ware[][] {
  const { data } = record.shopDB;
  const isRolled = shop.shopCfgType === SHOP_KIND.ROLLED;
  const tabs: ware[][] = [];
  for (const [id, goods] of Object.entries((isRolled ? (data as ById<ShopGoods>) : record.goods) ?? {})) {
    const tab = (tabs[(goods.showTips || 1) - 1] ??= []);
    const alreadyTimes = isRolled ? 0 : Number(data[id] ?? 0);
    if (player.getLevel() >= (goods.needLevel ?? 0)) tab.push(new ware({ ...goods, goodsID: Number(id), alreadyTimes }, record, shop));
  }
  const usedUp = (one: ware) => Number(!one.sellsOnce && !one.left);
  const place = ({ goods }: ware) => goods.sort || goods.pos || 0;
  return Array.from(tabs, (tab = []) => tab.sort((a, b) => usedUp(a) - usedUp(b) || place(a) - place(b)));
}

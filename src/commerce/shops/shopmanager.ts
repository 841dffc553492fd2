import type { ShopGoods, ShopRecord } from '../../../content/protocol/Shop';
import { basemanager, single } from '../../foundation/basemanager';
import { clientdb, countOf, type RowOf, type TextName, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { arena, player } from '../../foundation/ports';
import { expeditionmanager } from '../../modes/pve/expedition/expeditionmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer, waitsForServer } from '../../net/waiting';
import { CONDITION } from '../../rules/shops';
import { guildmanager } from '../../social/guild/guildmanager';

export type shoprecord = ShopRecord;
export type ShopRow = RowOf<'shopmain'>;

export const COND_STATE = { MET: 1, NOT_MET: 2 } as const;
/** The conditions that goods may have. What the client doesn't know counts as met: the server judges. */
const CONDITIONS: Readonly<Record<number, { words: TextName; isShort(value: number): boolean }>> = {
  [CONDITION.ARENA_RANK]: { words: 'needsArenaRank', isShort: rank => (arena.getRank() || Number.POSITIVE_INFINITY) > rank },
  [CONDITION.EXPEDITION_STARS]: { words: 'needsExpeditionStars', isShort: stars => (expeditionmanager.instance.getValue<number>('starMax') ?? stars) < stars },
  [CONDITION.GUILD_LEVEL]: { words: 'needsGuildLevel', isShort: level => (Number(guildmanager.instance.getBaseInfo().level) || 1) < level },
  [CONDITION.HONOUR]: { words: 'needsHonour', isShort: honour => countOf(D.ITEM_HONOR) < honour },
};

/** The shops as the server has told them, and the one way to buy in them. */
export class shopmanager extends basemanager {
  static get instance(): shopmanager {
    return single(shopmanager);
  }

  private readonly records = new Map<number, shoprecord>();

  /** All rows of shopmain, in the order of their tabs. */
  getShops = (): ShopRow[] => Object.values(clientdb.instance.getShopMain() ?? {}).sort((a, b) => a.sortNum - b.sortNum);
  getShop = (shopType?: number): ShopRow | undefined => this.getShops().find(row => row.shopType === shopType);

  /** openLv: the level that a closed shop waits for, else 0. */
  isShopOpen(shopType: number): { isOpen: boolean; openLv: number } {
    const row = this.getShop(shopType);
    const isOpen = !!row && row.openLv <= player.getLevel();
    return { isOpen, openLv: isOpen ? 0 : (row?.openLv ?? 0) };
  }

  setShopData(shopType: number, record: shoprecord): void {
    clientdb.instance.ChangeTextID(record);
    this.records.set(shopType, record);
  }
  getShopData = (shopType: number): shoprecord | null => this.records.get(shopType) ?? null;
  /** Replaces only a shop's shopDB; the rest of its record stays. */
  updateShopData(shopType: number, { shopDB }: Pick<shoprecord, 'shopDB'>): void {
    clientdb.instance.ChangeTextID(shopDB);
    const record = this.getShopData(shopType);
    if (record) record.shopDB = shopDB;
  }

  getCondState({ condType = 0, condValue = 0 }: ShopGoods): { state: number; str: string } {
    const condition = CONDITIONS[condType];
    return { state: condition?.isShort(condValue) ? COND_STATE.NOT_MET : COND_STATE.MET, str: condition ? text(condition.words, condValue) : '' };
  }

  // ---- one request at a time: until its answer is there, the prices on the screen may be old ones ----

  get isBusy(): boolean {
    return waitsForServer(this);
  }
  buy = (shopType: number, goodsID: number, count: number): void => askForGoods(this, () => Server.Shop.buy(shopType, goodsID, count));
  buyAll = (shopType: number, list: readonly { id: number; num: number }[]): void => askForGoods(this, () => Server.Shop.buyAll(shopType, [...list]));
  refresh = (shopType: number): void => askServer(this, () => Server.Shop.refresh(shopType));
}

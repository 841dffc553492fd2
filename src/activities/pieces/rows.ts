// What the screens of many events ask of a row.

import { clientdb, text } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { player, server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { C } from '../../rules/colours';
import { goodsOf } from '../../rules/eventgoods';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { c_icon } from '../../widgets/icons/c_icon';
import { rewardcell, showDrop } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';

/** As goodsOf of src/rules/eventgoods.ts reads them from a row. */
export type goods = readonly (readonly [id: number, count: number])[];

export interface listedrow {
  vipLevel?: number;
  userLv?: number;
}
/** Either prestige or level is enough; a row that names neither is never listed. */
export const isListed = ({ vipLevel = Infinity, userLv = Infinity }: listedrow): boolean => player.getMyVipLevel() >= vipLevel || player.getLevel() >= userLv;

/** What a row of the table topup costs, in yuan; a pack names that row in its column cost. */
export const priceOf = (topupID: number): number | undefined => clientdb.instance.getTopUP()[topupID]?.cost;

export const priceWords = (yuan = 0): string => text(203989, yuan).trim();

/** A row of the table giftPack, as screens sell it; nothing once its event has ended. */
export function packOf(giftID: number) {
  const row = clientdb.instance.getGiftRewardByGiftPack(giftID);
  if (!row) return undefined;
  const topupID: number = row.cost;
  return { name: String(row.name ?? ''), goods: goodsOf(row, 'item', 'num'), topupID, price: priceOf(topupID) ?? 0, row };
}

export const openTopUp = (): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 });

/** Lets the player choose one of these; chosen gets its place, from 1 on. */
export const chooseOne = (goods: goods, chosen: (place: number) => void): void =>
  tipsmanager.instance.showChooseTip(
    goods.map(([id, count]) => ({ id, count })),
    chosen,
  );

/** What lies in a box that can't be opened yet. */
export const previewBox = (goods: goods, words: string): void =>
  tipsmanager.instance.showBoxRewardTip(
    goods.map(([itemID, itemNum]) => ({ itemID, itemNum })),
    words,
  );

/** 0, for never, is before today too. */
export function isBeforeToday(time: number): boolean {
  const now = server.getNowServerTime();
  return time < now && !commontool.instance.isSameDay(time, now);
}

/** Fills a line of icons; dress may mark each as taken or locked. */
export function showGoods(list: hvlistview, goods: goods, dress?: (icon: c_icon) => void): void {
  list.show(goods, c_icon, (icon, [objectID, objectCount]) => {
    showDrop(icon, { objectID, objectCount });
    icon.enableIconClick();
    dress?.(icon);
  });
}

/** The same on paper, with a name below each. */
export const showNamedGoods = (list: hvlistview, goods: goods): void =>
  list.show(goods, rewardcell, (cell, [id, count]) => {
    cell.setData(id, count);
    cell.text_name.color = C.text;
  });

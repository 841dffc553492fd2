// What the screens of many events ask of a row.
import { clientdb, text } from '../../foundation/clientdb';
import { player, server } from '../../foundation/ports';
import { scenemanager } from '../../foundation/scenemanager';
import { goodsOf } from '../../rules/eventgoods';
import { isListedFor, type ListedRow } from '../../rules/gifts';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { isSameDay } from '../../rules/time';

/** Whether the player sees a row. */
export const isListed = (row: ListedRow): boolean => isListedFor(row, player.getMyVipLevel(), player.getLevel());

/** What a row of the table topup costs, in yuan; a pack names that row in its column cost. */
export const priceOf = (topupID: number): number | undefined => clientdb.instance.getTopUP()[topupID]?.cost;

export const priceWords = (yuan = 0): string => text('yuan', yuan).trim();

/** A row of table giftPack, as screens sell it; undefined once its event has ended. */
export function packOf(giftID: number) {
  const row = clientdb.instance.getGiftRewardByGiftPack(giftID);
  if (!row) return undefined;
  const topupID: number = row.cost;
  return { name: String(row.name ?? ''), goods: goodsOf(row, 'item', 'num'), topupID, price: priceOf(topupID) ?? 0, row };
}

export const openTopUp = (): void => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 });

/** Whether a server time lies before today. 0, for never, does too. */
export function isBeforeToday(time: number): boolean {
  const now = server.getNowServerTime();
  return time < now && !isSameDay(time, now);
}

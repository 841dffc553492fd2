// What the screens of many events ask of a row.
import { clientdb } from '../../foundation/clientdb';
import { commontool } from '../../foundation/commontool';
import { player, server } from '../../foundation/ports';
import { c_icon } from '../../widgets/icons/c_icon';
import { showDrop } from '../../widgets/icons/rewardcell';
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

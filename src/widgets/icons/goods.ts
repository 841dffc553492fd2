// Goods as pairs of id and count, shown in a list or a pop-up.
import { tipsmanager } from '../../foundation/tipsmanager';
import { askForGoods } from '../../net/reports';
import { C } from '../../rules/colours';
import type { hvlistview } from '../lists/hvlistview';
import { c_icon } from './c_icon';
import { rewardcell, showDrop } from './rewardcell';

/** Goods, as goodsOf of src/rules/eventgoods.ts reads them from a row. */
export type GoodsList = readonly (readonly [id: number, count: number])[];

/** Fills a line of icons; dress may mark each as taken or locked. */
export function showGoods(list: hvlistview, goods: GoodsList, dress?: (icon: c_icon) => void): void {
  list.show(goods, c_icon, (icon, [objectID, objectCount]) => {
    showDrop(icon, { objectID, objectCount });
    icon.enableIconClick();
    dress?.(icon);
  });
}

/** Fills a list on paper with goods, each with its name below. */
export const showNamedGoods = (list: hvlistview, goods: GoodsList): void =>
  list.show(goods, rewardcell, (cell, [id, count]) => {
    cell.setData(id, count);
    cell.text_name.color = C.text;
  });

/** Lets the player choose one of these; request claims it by its place, from 1 on. */
export const chooseOne = (goods: GoodsList, request: (place: number) => void): void =>
  tipsmanager.instance.showChooseTip(
    goods.map(([id, count]) => ({ id, count })),
    (place: number) => askForGoods({}, () => request(place)),
  );

/** What lies in a box that can't be opened yet. */
export const previewBox = (goods: GoodsList, words: string): void =>
  tipsmanager.instance.showBoxRewardTip(
    goods.map(([itemID, itemNum]) => ({ itemID, itemNum })),
    words,
  );

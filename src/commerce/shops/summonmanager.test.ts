/*
 * Checks that a good's shown price follows the purchases already made. One setShopItemData
 * supplies goods and tiers, then setMallDB alone moves the counts on and the list is read again.
 */
import { beforeEach, expect, test } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { summonmanager } from './summonmanager';

beforeEach(() => engineOn({}));

test('what is bought often becomes dearer', () => {
  const mall = summonmanager.instance;
  const tier = (jdIndex: number, timeMin: number, timeMax: number, diamond: number) => ({ jdIndex, timeMin, timeMax, diamond });
  const goods = [3, 1, 2].map(index => ({ index, sort: index, title: '', desc: '' }));
  const prices = [tier(1, 4, 0, 50), tier(1, 1, 3, 20), tier(2, 1, 10, 10), tier(2, 5, 0, 40), tier(9, 1, 0, 99)];
  mall.setShopItemData({ goods, prices, mallDB: { data: { 1: 2 } } });
  const shown = () => mall.getShopItemList().map(item => [item.getJDData().index, item.getTimesValue(), item.getPriceValue()]);
  expect(shown()).toEqual([
    [1, 2, 20],
    [2, 0, 10],
    [3, 0, 0],
  ]);
  // The fourth purchase of good 1 enters the open tier at 50; the sixth of good 2 lies in both its
  // tiers, and the one starting later gives 40.
  mall.setMallDB({ data: { 1: 3, 2: 5 } });
  expect(shown().slice(0, 2)).toEqual([
    [1, 3, 50],
    [2, 5, 40],
  ]);
});

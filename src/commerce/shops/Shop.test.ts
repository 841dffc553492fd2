import { expect, onTestFinished, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { tipsmanager } from '../../foundation/tipsmanager';
import { summonmanager } from '../../recruit/summon/summonmanager';
import { Mall } from './Shop';

test('the mall counts what was bought, and shows goods only when some came', () => {
  engineOn({});
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  const shown = vi.spyOn(tipsmanager.instance, 'showGetRewardTip').mockImplementation(() => {});
  onTestFinished(() => void vi.restoreAllMocks());
  const mall = new Mall();
  const prices = [{ jdIndex: 1, timeMin: 1, timeMax: 0, diamond: 20 }];
  mall.onGetMallData({ data: { goods: [{ index: 1, sort: 1, title: '', desc: '' }], prices, mallDB: { data: {} } } });
  mall.onBuyObject({ data: { mallDB: { data: { 1: 2 } } } });
  mall.onBuyVipPackage({ data: { itemID: 45002 } });
  expect(summonmanager.instance.getShopItemList()[0].getTimesValue()).toBe(2);
  expect(shown.mock.calls).toEqual([[[{ objectID: 45002, objectCount: 1 }]]]);
});

/*
 * Tests two things about shops: the condition on Arena rank, and how the mall's messages reach
 * summonmanager and the reward tip. The handlers are called directly with made-up replies, and
 * whatever a test replaces is put back when it finishes.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { arena } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { CONDITION } from '../../rules/shops';
import { Mall } from './Shop';
import { COND_STATE, shopmanager } from './shopmanager';
import { summonmanager } from './summonmanager';

// The limit is inclusive, so 100 passes and 101 fails. Rank 0 is below 100 too, but has to fail,
// which a plain comparison would miss.
test.each([
  [0, COND_STATE.NOT_MET], // not ranked yet
  [100, COND_STATE.MET],
  [101, COND_STATE.NOT_MET],
])('at Arena rank %i, goods for the first hundred say what they ask for', (rank, state) => {
  arena.fill({ getRank: () => rank });
  onTestFinished(() => arena.fill({ getRank: () => 0 }));
  expect(shopmanager.instance.getCondState({ condType: CONDITION.ARENA_RANK, condValue: 100 }).state).toBe(state);
});

test('the mall counts what was bought, and shows goods only when some came', () => {
  engineOn({});
  vi.spyOn(tipsmanager.instance, 'flyMsg').mockImplementation(() => {});
  const shown = vi.spyOn(tipsmanager.instance, 'showGetRewardTip').mockImplementation(() => {});
  onTestFinished(() => void vi.restoreAllMocks());
  const mall = new Mall();
  const prices = [{ jdIndex: 1, timeMin: 1, timeMax: 0, diamond: 20 }];
  mall.onGetMallData({ data: { goods: [{ index: 1, sort: 1, title: '', desc: '' }], prices, mallDB: { data: {} } } });
  // Carries a new count but no goods, so no reward may be shown for it.
  mall.onBuyObject({ data: { mallDB: { data: { 1: 2 } } } });
  mall.onBuyVipPackage({ data: { itemID: 45002 } });
  expect(summonmanager.instance.getShopItemList()[0].getTimesValue()).toBe(2);
  // One call in all, from the package: its itemID becomes a single drop with a count of 1.
  expect(shown.mock.calls).toEqual([[[{ objectID: 45002, objectCount: 1 }]]]);
});

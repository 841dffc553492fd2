/*
 * Checks what a completed purchase announces, and in which order, for three shapes of dropData.
 * The answer goes in through onUseVouchersToBuy, so its hand-over to onQueryTopup is covered too.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { NET_EVT, TOPUP_MSG } from '../../foundation/eventdef';
import { eventmanager } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Topup } from './Topup';

const { ACTIVITY_TOPUP, TOPUP } = TOPUP_MSG;
const DONE = NET_EVT.TOPUP_QUERY_TOPUP;

// An empty list still emits ACTIVITY_TOPUP, because that depends on dropData being present, while
// the reward pop-up needs at least one entry. Without dropData both are left out.
test.each([
  ['goods', { dropData: [{ objectID: 43501, objectCount: 60 }] }, ['reward', ACTIVITY_TOPUP, DONE, TOPUP]],
  ['an empty list', { dropData: [] }, [ACTIVITY_TOPUP, DONE, TOPUP]],
  ['nothing', {}, [DONE, TOPUP]],
])('a purchase that brings %s', (_, data, expected) => {
  engineOn({});
  const heard: string[] = [];
  const events = eventmanager.getInstance();
  const listeners = [ACTIVITY_TOPUP, DONE, TOPUP].map(name => events.on(name, () => heard.push(name), {}));
  const shown = vi.spyOn(tipsmanager.instance, 'showGetRewardTip').mockImplementation(() => void heard.push('reward'));
  onTestFinished(() => {
    shown.mockRestore();
    for (const id of listeners) events.off(id);
  });
  new Topup().onUseVouchersToBuy({ data });
  expect(heard).toEqual(expected);
});

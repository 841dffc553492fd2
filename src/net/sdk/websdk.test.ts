/*
 * Checks that browser tabs sharing one storage keep their guest accounts apart. The second tab is
 * played by direct writes to platform.storage, and loginLoginServer is replaced by a stub, so that
 * login() sends no request.
 */
import { expect, test, vi } from 'vitest';
import { engineOn } from '../../../tests/support/bundles';
import { platform } from '../../engine';
import { httpproxy } from '../httpproxy';
import { logindata } from '../logindata';
import { websdk } from './websdk';

test('two tabs of a first visit play as one guest, and a tab stays with its account when another turns to a new one', () => {
  engineOn({});
  const asked = vi.spyOn(httpproxy.instance, 'loginLoginServer').mockReturnValue();
  logindata.instance.initNowId();
  platform.storage.set('nowid', 'guest-abc');
  const tab = new websdk();
  tab.login();
  // Written after login(): the tab must go on using the name it holds in memory.
  platform.storage.set('nowid', 'ann');
  expect([logindata.instance.nowid, tab.getLoginData().aname]).toEqual(['guest-abc', 'guest-abc']);
  asked.mockRestore();
});

test('guests that two tabs have made at the same moment both stay in the list', () => {
  engineOn({});
  const asked = vi.spyOn(httpproxy.instance, 'loginLoginServer').mockReturnValue();
  logindata.instance.initNowId();
  const tab = new websdk();
  tab.login();
  // The other tab's list has replaced this one's, so loggedIn() must add its own guest again.
  platform.storage.set('id', 'guest-abc');
  tab.loggedIn({ aUUID: '1', loginToken: '', time: 0 });
  expect(logindata.instance.nowidarr).toEqual(['guest-abc', logindata.instance.nowid]);
  asked.mockRestore();
});

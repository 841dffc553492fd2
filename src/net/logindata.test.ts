/*
 * Checks which accounts logindata remembers, and which session keys survive, as updateId and
 * deleteId change the stored list.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { platform } from '../engine';
import { logindata, sessionKey } from './logindata';

test('the oldest account makes room for a fourth, but a guest stays, and any name is kept whole', () => {
  engineOn({});
  const login = new logindata();
  // Four names besides the guest exceed the limit of 3, so ann goes; b&b#1% is stored as
  // b%26b%231%25 and isn't split.
  for (const name of ['guest-abc', 'ann', 'b&b#1%', 'mid', 'full']) login.updateId(name);
  login.initNowId();
  expect(login.nowidarr).toEqual(['guest-abc', 'b&b#1%', 'mid', 'full']);
});

test('an account that another tab has added stays', () => {
  engineOn({});
  const [login, other] = [new logindata(), new logindata()];
  login.initNowId();
  other.updateId('guest-abc');
  // Reads the list from storage again, so it finds the guest that other wrote.
  login.updateId('ann');
  expect(login.nowidarr).toEqual(['guest-abc', 'ann']);
});

test('an account that leaves the list takes its login along, but a guest keeps his', () => {
  engineOn({});
  const login = new logindata();
  const names = ['guest-abc', 'ann', 'bob', 'mid', 'full'];
  for (const name of names) {
    platform.storage.set(sessionKey(name), 'login');
    login.updateId(name);
  }
  login.deleteId('guest-abc');
  login.deleteId('bob');
  // Adding full pushed out ann, and deleteId removed bob, each with its key.
  expect(names.filter(name => platform.storage.get(sessionKey(name)))).toEqual(['guest-abc', 'mid', 'full']);
});

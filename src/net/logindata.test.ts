import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { logindata } from './logindata';

test('the oldest account makes room for a fourth, but a guest stays, and any name is kept whole', () => {
  engineOn({});
  const login = new logindata();
  for (const name of ['guest-abc', 'ann', 'b&b#1%', 'mid', 'full']) login.updateId(name);
  login.initNowId();
  expect(login.nowidarr).toEqual(['guest-abc', 'b&b#1%', 'mid', 'full']);
});

import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { logindata } from './logindata';

test('the oldest account makes room for a fourth, but a guest stays', () => {
  engineOn({});
  const login = new logindata();
  for (const name of ['guest-abc', 'ann', 'bob', 'mid', 'full']) login.updateId(name);
  login.initNowId();
  expect(login.nowidarr).toEqual(['guest-abc', 'bob', 'mid', 'full']);
});

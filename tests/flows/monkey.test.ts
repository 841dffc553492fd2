// A short run of the monkey with a fixed seed. npm run monkey runs it for longer.
import { expect, test } from 'vitest';
import { ACCOUNTS, Troop } from '../monkey';

test.for(ACCOUNTS)('random touches as %s meet no error, no broken word and no dead end', async account => {
  const { findings, screens } = await new Troop().play({ accounts: [account], seeds: [1], steps: 200 });
  expect(findings.list()).toEqual([]);
  expect(screens.size, 'screens that it got to').toBeGreaterThan(4);
});

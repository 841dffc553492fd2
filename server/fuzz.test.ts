// A short run of the fuzzer, always the same. npm run fuzz takes it further.
import { expect, test } from 'vitest';
import { fuzz } from '../tests/fuzz';

test('hostile requests break nothing and earn nothing', async () => {
  const { findings, accepted } = await fuzz({ seeds: [1], rounds: 1, tries: 10 });
  expect(findings.list()).toEqual([]);
  expect(accepted, 'requests that it got past their checks').toBeGreaterThan(200);
});

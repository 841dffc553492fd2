// The first days of the month that npm run month plays whole.
import { expect, test } from 'vitest';
import { Month } from '../month';

test('a regular who follows lessons, red points and tasks meets no fault in his first two days, and gets as far as he should', async () => {
  const month = await Month.open();
  for (let day = 1; day <= 2; day++) console.info(await month.playDay());
  month.finish();
  expect(month.diary.findings.list()).toEqual([]);
  expect([...month.diary.requests.keys()]).toEqual(expect.arrayContaining(['Arena.challenge', 'Bounty.startTask', 'Expedition.challenge']));
});

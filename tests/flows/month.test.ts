// The first day of the month that npm run month plays whole.
import { expect, test } from 'vitest';
import { Month } from '../month';

test('a regular who follows lessons, red points and tasks meets no fault on his first day, and gets as far as he should', async () => {
  const month = await Month.open();
  console.info(await month.playDay());
  month.finish();
  expect(month.diary.findings.list()).toEqual([]);
  expect([...month.diary.requests.keys()]).toEqual(expect.arrayContaining(['Tower.challenge', 'GuildFight.challenge', 'Arena.challenge']));
});

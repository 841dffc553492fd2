// A phone that loses its line on the very first visit, when the browser's cache holds nothing yet.
import { expect, test } from 'vitest';
import { visit } from './visit';

test.each([
  ['at the gate', 'startbtn', 'confirmtip/btn_1', 'btm'],
  ['on the way to a screen', 'BAG', 'confirmtip/btn_2', 'bagview'],
])('whoever loses the line %s is told so, and goes on when it is back', async (_, last, wayOn, next) => {
  const game = await visit({ language: 'en', account: 'mid' });
  await game.see('startbtn');
  if (last === 'BAG') await game.enter();
  await game.page.context().setOffline(true);
  if (last === 'BAG') await game.open(last);
  else await game.tap(last);
  await game.see('confirmtip');
  await game.page.context().setOffline(false);
  await game.tap(wayOn);
  await game.see(next);
  expect(game.errors.filter(error => !/ERR_INTERNET_DISCONNECTED|Failed to fetch/.test(error))).toEqual([]);
});

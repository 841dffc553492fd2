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

test('a file for which nothing comes is given up, and the player may try again', async () => {
  const game = await visit({ language: 'en', account: 'mid' });
  await game.enter();
  await game.page.clock.install();
  await game.page.route('**/bundles/**', () => {});
  await game.page.evaluate(() => window.play.hands.open('BAG', {}));
  await game.page.clock.runFor(40_000);
  await game.see('confirmtip');
  await game.page.unroute('**/bundles/**');
  await game.tap('confirmtip/btn_2');
  await game.see('bagview');
});

// A phone that loses its line on the very first visit, when the browser's cache holds nothing yet.
import type { Route } from 'playwright-core';
import { expect, test } from 'vitest';
import type { GamePage } from '../../tools/gamepage';
import { visit } from './visit';

/**
 * Takes the way on that a question offers, until a screen is there. Which question stands there by now, the file's or the line's, is a matter of
 * the machine's speed. Time passes no faster than on a phone, or a busy machine would lose the line again.
 */
const goOn = (game: GamePage, next: string, isBack = true) =>
  game.page.waitForFunction(
    ([next, isBack]) => {
      const { hands, steps } = window.play;
      steps.run(0.1, 0.1);
      for (const button of isBack ? ['confirmtip/btn_1', 'confirmtip/btn_2'] : [])
        try {
          if (/^(Reconnect|Try again)$/.test(hands.text(button))) hands.press(button);
        } catch {} // it isn't there, or still opens
      return hands.sees(next);
    },
    [next, isBack] as const,
    { polling: 100, timeout: 0 },
  );

test.each([
  ['at the gate', 'startbtn', 'btm'],
  ['on the way to a screen', 'BAG', 'bagview'],
])('whoever loses the line %s is told so, and goes on when it is back', async (_, last, next) => {
  const game = await visit({ language: 'en', account: 'mid' });
  await game.see('startbtn');
  if (last === 'BAG') await game.enter();
  await game.page.context().setOffline(true);
  if (last === 'BAG') await game.open(last);
  else await game.tap(last);
  await goOn(game, 'confirmtip', false);
  await game.page.context().setOffline(false);
  await goOn(game, next);
  expect(game.errors.filter(error => !/ERR_INTERNET_DISCONNECTED|Failed to fetch/.test(error))).toEqual([]);
});

test('a file for which nothing comes is given up, and the player may try again', async () => {
  const game = await visit({ language: 'en', account: 'mid' });
  await game.enter();
  await game.page.clock.install();
  const held: Route[] = [];
  let isLost = true;
  await game.page.route('**/bundles/**', route => (isLost ? void held.push(route) : route.continue()));
  await game.page.evaluate(() => window.play.hands.open('BAG', {}));
  await game.page.clock.runFor(40_000);
  await goOn(game, 'confirmtip', false);
  isLost = false;
  // those that the game has given up meanwhile are gone
  for (const route of held) await route.continue().catch(() => {});
  await goOn(game, 'bagview');
});

// What a player waits for: the download before the login screen, and the way from the start button to the main scene.
import type { Browser } from 'playwright-core';
import { sumBy } from '../../src/rules/maths';
import { GamePage } from '../gamepage';
import { tell } from './report';

const MOST = { megabytes: 4.5, seconds: 2 };
/** The main scene's pictures are fetched ahead of time. The login screen has its own in the bundle login and waits for none of these. */
const AHEAD = /\/bundles\/res\/[^/]+\.webp$/;

export async function benchLoading(browser: Browser, port: number): Promise<void> {
  const game = await GamePage.open(browser, port, { account: 'mid' });
  const { page } = game;
  await game.see('startbtn');
  const files = await page.evaluate(() =>
    ['navigation', 'resource'].flatMap(type =>
      (performance.getEntriesByType(type) as PerformanceResourceTiming[]).map(({ name, transferSize }) => ({ name, transferSize })),
    ),
  );
  const megabytes = (isAhead: boolean) => sumBy(files, ({ name, transferSize }) => (AHEAD.test(name) === isAhead ? transferSize / 1e6 : 0));
  const found = `${megabytes(false).toFixed(2)} MB to download (limit ${MOST.megabytes}); meanwhile ${megabytes(true).toFixed(2)} more come for the main scene`;
  tell('before the login screen', found, megabytes(false) <= MOST.megabytes);

  // the game's time follows the clock, as it does for a player; nothing is drawn, for that is the graphics card's work
  const seconds = await page.evaluate(async () => {
    const { hands, steps } = window.play;
    const begun = performance.now();
    for (let last = begun; !hands.enter() && last < begun + 60_000; ) {
      await new Promise(done => setTimeout(done, 1000 / 60));
      const now = performance.now();
      steps.step((now - last) / 1000);
      last = now;
    }
    return (performance.now() - begun) / 1000;
  });
  tell('start button to main scene', `${seconds.toFixed(1)} s by the clock (limit ${MOST.seconds})`, seconds <= MOST.seconds);
  await page.context().close();
}

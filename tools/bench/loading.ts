// What a player waits for: the download before the login screen, and the way from the start button to the main scene.
import type { Browser } from 'playwright-core';
import { GamePage } from '../gamepage';
import { tell } from './report';

const MOST = { megabytes: 4.5, seconds: 2 };

export async function benchLoading(browser: Browser, port: number): Promise<void> {
  const game = await GamePage.open(browser, port, { account: 'mid' });
  const { page } = game;
  const megabytes = (await game.bytesUntil('startbtn')) / 1e6;
  tell('before the login screen', `${megabytes.toFixed(2)} MB to download (limit ${MOST.megabytes})`, megabytes <= MOST.megabytes);
  await game.see('startbtn');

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

// The built game in a real browser, from the address bar into the main scene.
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { startServer } from '../../server';
import { openBrowser } from '../../tools/browser';
import { DIST } from '../../tools/build/places';
import { GamePage } from '../../tools/gamepage';

const MOST_BYTES = 4_000_000;

test.each(['zh-CN', 'zh-TW', 'en'])('a newcomer who reads %s comes in', async language => {
  const server = await startServer({ port: 0, files: DIST });
  const browser = await openBrowser();
  onTestFinished(async () => {
    await browser.close();
    await server.close();
  });
  const game = await GamePage.open(browser, server.port, { language });
  await game.see('startbtn');
  const sizes = await game.page.evaluate(() => performance.getEntriesByType('resource').map(entry => (entry as PerformanceResourceTiming).transferSize));
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(MOST_BYTES);
  await game.tap('startbtn');
  await game.see('edit_input');
  await game.seconds(1);
  expect(game.errors).toEqual([]);
  // a blank picture has no entropy to speak of
  expect((await sharp(await game.picture()).stats()).entropy).toBeGreaterThan(4);
});

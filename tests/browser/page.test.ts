/*
 * Opens the game in a real browser and checks how the page starts, and how it recovers when
 * something is lost or broken. Most tests take a page that has loaded nothing yet, so that window
 * size, routes and injected scripts are in place before goto. The last group enters the game
 * first, then breaks something inside it and waits for the page to load again.
 */
import { expect, test } from 'vitest';
import { arrive, visit } from './visit';

/** A small window: here the game draws in real time, and the processor has to do it. */
async function passBy() {
  const game = await arrive();
  await game.page.setViewportSize({ width: 360, height: 640 });
  return game;
}

test('the page that players get starts by itself, in real time, with music', async () => {
  const { page, errors } = await passBy();
  // the music comes last, so on a busy machine it takes a while
  const music = page.waitForRequest(/\/audio_scene_dengluyinyue.*\.mp3/, { timeout: 0 });
  // The wait for the music stands above this, because a request that went out before anybody
  // waited would be missed.
  await page.goto('/');
  await music;
  expect(errors).toEqual([]);
});

test('on a laptop the tab has the lamp and a name in the language of the game, and the picture lies on whole pixels', async () => {
  const { page } = await arrive({ language: 'zh-CN' });
  await page.setViewportSize({ width: 1001, height: 701 });
  await page.goto('/');
  await expect.poll(() => page.title(), { timeout: 60_000 }).toBe('掌灯江湖');
  expect(await page.locator('[rel=icon]').getAttribute('href')).toContain('svg');
  const box = await page.locator('canvas').boundingBox();
  // A box has x, y, width and height. Those with a fraction stay in the list, so an x of 180.5
  // would fail as [180.5].
  expect(Object.values(box!).filter(side => !Number.isInteger(side))).toEqual([]);
});

test('the features behind the login come by themselves, also when their script was lost on the way', async () => {
  const { page } = await passBy();
  let asked = 0;
  // The count before the increment decides: 0 aborts the first request, 1 lets the second through.
  await page.route(/features-.*\.js/, route => (asked++ ? route.continue() : route.abort()));
  await page.goto('/play.html');
  // Each poll calls enter() again until it returns something truthy; the ?. bridges the time
  // before hands exists.
  await page.waitForFunction(() => window.hands?.enter(), undefined, { polling: 200, timeout: 0 });
  expect(asked).toBe(2);
});

test.each([
  ['without WebGL', 'HTMLCanvasElement.prototype.getContext = () => null', 'WebGL'],
  ['that is too old', 'delete Array.prototype.findLast', 'Chrome 100'],
])('a browser %s gets words in place of the game', async (_, lack, words) => {
  const { page } = await passBy();
  await page.addInitScript(lack);
  await page.goto('/');
  expect(await page.getByRole('alert').textContent()).toContain(words);
});

test.each([
  ['scripts', 'code'],
  ['first pictures', 'bundles'],
])("whoever loses the line before the game's %s have come is told so, and tries again, also with the phone on its side", async (_, folder) => {
  const { page } = await passBy();
  await page.setViewportSize({ width: 640, height: 360 });
  const files = `**/${folder}/**`;
  await page.route(files, route => route.abort());
  await page.goto('/');
  await page.getByRole('alert').waitFor();
  // The route has to go before the click, or the new attempt would lose its files as well.
  await page.unroute(files);
  await page.getByRole('alert').click();
  await page.locator('#porch').waitFor({ state: 'detached' });
});

test.each([
  [
    'wants a file that an update of the game has replaced',
    () => {
      const { fetch } = window;
      window.fetch = (...asked) => (String(asked[0]).endsWith('/res/index.json') ? Promise.resolve(new Response('{}')) : fetch(...asked));
      window.play.hands.open('BAG');
    },
  ],
  [
    'never gets its graphics card back',
    () => {
      document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext();
      performance.now = () => 100_000; // it has been open for a while
      for (let frames = 0; frames < 600; frames++) window.play.steps.draw();
    },
  ],
])('a page that %s starts anew', async (_, happens) => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.page.route('**/bundles/res/layouts*', route => route.fulfill({ status: 404 }));
  const restarted = game.page.waitForEvent('load', { timeout: 0 });
  // The function is sent to the page as source, so it can use only what exists there, nothing from
  // this file.
  await game.page.evaluate(happens);
  await restarted;
});

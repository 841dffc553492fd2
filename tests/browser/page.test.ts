import { expect, test } from 'vitest';
import { visit } from './visit';

test('the page that players get starts by itself, in real time, with music', async () => {
  const { page, errors } = await visit();
  // the music comes last, so on a busy machine it takes a while
  const music = page.waitForRequest(/\/audio_scene_.*\.mp3/, { timeout: 0 });
  await page.goto(new URL('/', page.url()).href);
  await music;
  expect(errors).toEqual([]);
});

test('the features behind the login come by themselves, also when their script was lost on the way', async () => {
  const { page } = await visit();
  let asked = 0;
  await page.route(/features-.*\.js/, route => (asked++ ? route.continue() : route.abort()));
  await page.goto(new URL('/play.html', page.url()).href);
  await page.waitForFunction(() => window.hands?.enter(), undefined, { polling: 200 });
  expect(asked).toBe(2);
});

test.each([
  ['without WebGL', 'HTMLCanvasElement.prototype.getContext = () => null', 'WebGL'],
  ['that is too old', 'delete Array.prototype.findLast', 'Chrome 100'],
])('a browser %s gets words in place of the game', async (_, lack, words) => {
  const { page } = await visit();
  await page.addInitScript(lack);
  await page.goto(new URL('/', page.url()).href);
  expect(await page.getByRole('alert').textContent()).toContain(words);
});

test.each([
  ['scripts', 'code'],
  ['first pictures', 'bundles'],
])("whoever loses the line before the game's %s have come is told so, and tries again", async (_, folder) => {
  const { page } = await visit();
  const files = `**/${folder}/**`;
  await page.route(files, route => route.abort());
  await page.goto(new URL('/', page.url()).href);
  await page.getByRole('alert').waitFor();
  await page.unroute(files);
  await page.getByRole('alert').click();
  await page.locator('#porch').waitFor({ state: 'detached' });
});

test('who steers with one thumb can press a button with the other', async () => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.open('MINIGAME_GATHER_VIEW');
  const screen = await game.page.context().newCDPSession(game.page);
  const thumb = { id: 1, x: 300, y: 900 };
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [thumb] });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [thumb, { id: 2, x: 50, y: 54 }] });
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await game.see('confirmtip');
});

test('the field that one writes in moves with a page that the keyboard makes smaller, and a touch on the canvas closes it', async () => {
  const game = await visit({ account: 'mid' });
  await game.enter();
  await game.open('prefab/chat/chattip');
  // as on iPhones, where only another field takes the focus away
  await game.page.evaluate(() => window.addEventListener('blur', event => event.stopImmediatePropagation(), true));
  await game.tap('edit_msg');
  await game.page.keyboard.type('first');
  const field = game.page.locator('input');
  const middle = async () => {
    const [box, canvas] = await Promise.all([field.boundingBox(), game.page.locator('canvas').boundingBox()]);
    return Math.round((100 * (box!.y + box!.height / 2 - canvas!.y)) / canvas!.height);
  };
  const before = await middle();
  await game.page.setViewportSize({ width: 720, height: 700 });
  expect(await middle()).toBe(before);
  await game.page.setViewportSize({ width: 720, height: 1280 });
  await game.settle();
  await game.tap('btn_send');
  expect(await field.count()).toBe(0);
});

/*
 * Checks in a real browser what reaches the canvas, and what becomes of the bitmaps behind it.
 * Some tests compare or measure screenshots; others replace browser functions before the game
 * loads, which is why they use arrive and load instead of visit.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { arrive, visit } from './visit';

test('a phone takes the graphics card away and gives it back: the picture is the same', async () => {
  const game = await visit({ account: 'full' });
  await game.enter();
  await game.open('TEAM'); // shows more than 16 textures at once
  const before = await game.picture();
  await game.page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    // The browser sends the event in a later task, so a listener added straight after loseContext
    // still hears it.
    const told = (event: string) => new Promise(done => canvas.addEventListener(event, done, { once: true }));
    const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    card.loseContext();
    await told('webglcontextlost');
    // Draws once while the context is gone; that must not spoil the picture after its return.
    window.play.steps.draw();
    await new Promise(done => setTimeout(done, 100));
    card.restoreContext();
    await told('webglcontextrestored');
    await new Promise(done => setTimeout(done, 100));
  });
  const [old, restored] = await Promise.all([before, await game.picture()].map(picture => sharp(picture).raw().toBuffer()));
  // edges may be rounded differently
  expect(old.reduce((most, value, at) => Math.max(most, Math.abs(value - restored[at])), 0)).toBeLessThan(10);
});

test('a picture that has been drawn is held by the graphics card alone', async () => {
  const game = await arrive();
  await game.page.addInitScript(() => {
    // made collects each bitmap ever created, open those not yet closed. The script runs before
    // the game's own, so the game gets the wrapped functions.
    const [made, open] = [new Set<ImageBitmap>(), new Set<ImageBitmap>()];
    const [make, { close }] = [window.createImageBitmap.bind(window) as (...input: unknown[]) => Promise<ImageBitmap>, ImageBitmap.prototype];
    window.createImageBitmap = async (...input: unknown[]) => {
      const bitmap = await make(...input);
      made.add(bitmap);
      open.add(bitmap);
      return bitmap;
    };
    ImageBitmap.prototype.close = function () {
      open.delete(this);
      close.call(this);
    };
    Object.assign(window, { made, open });
  });
  await game.load();
  await game.see('startbtn');
  // what comes ahead of its use is given twenty seconds to be drawn
  await game.settle();
  // Five seconds more than the twenty that are allowed for drawing ahead.
  await game.seconds(25);
  await game.picture();
  // Without this the test would also pass if no bitmap had been made at all.
  expect(await game.page.evaluate('made.size')).toBeGreaterThan(0);
  await expect.poll(() => game.page.evaluate('open.size')).toBe(0);
});

test('WebKit, which keeps copies of closed bitmaps, draws without any', async () => {
  const game = await arrive();
  await game.page.addInitScript(() => {
    Object.defineProperty(navigator, 'vendor', { value: 'Apple Computer, Inc.' });
    // Any use of a bitmap now fails, so the picture expected below can only have come another way.
    window.createImageBitmap = () => Promise.reject(new Error('a bitmap'));
  });
  await game.load();
  await game.see('startbtn');
  await game.picture();
  expect(await game.page.evaluate(() => window.hands.pictures())).toContain('ui/loginbg/startup_005');
  expect(game.errors).toEqual([]);
});

test('words below the fold are painted when the list is pulled up', async () => {
  const game = await visit({ account: 'full' });
  await game.enter();
  await game.open('PET_GENIUS');
  const { x, y } = await game.page.evaluate(() => {
    // Rolls the list far down, then runs one step so that spot gives the place after scrolling.
    document.querySelector('canvas')!.dispatchEvent(new WheelEvent('wheel', { clientX: 360, clientY: 1000, deltaY: 5000 }));
    window.play.steps.step();
    return window.play.hands.spot('text_skill2');
  });
  // spot counts from the middle of a 720 by 1280 picture, with y upwards. A spot at 0, 0 gives a
  // cut-out of 300 by 100 that begins at 210, 590, with the words in its centre.
  const words = await sharp(await game.picture())
    .extract({ left: Math.round(360 + x) - 150, top: Math.round(640 - y) - 50, width: 300, height: 100 })
    .toBuffer();
  // dark letters on light paper
  const { min, max } = (await sharp(words).stats()).channels[0];
  // Bare paper has nearly one brightness; only painted letters spread the darkest and lightest
  // values this far.
  expect(max - min).toBeGreaterThan(100);
});

import { expect, onTestFinished, test } from 'vitest';
import { startServer } from '../../server';
import { openBrowser } from '../../tools/browser';
import { DIST } from '../../tools/build/places';
import { GamePage } from '../../tools/gamepage';

test('a phone takes the graphics card away and gives it back: the picture is the same', async () => {
  const server = await startServer({ port: 0, files: DIST });
  const browser = await openBrowser();
  onTestFinished(async () => {
    await browser.close();
    await server.close();
  });
  const game = await GamePage.open(browser, server.port);
  await game.see('startbtn');
  const before = await game.picture();
  await game.page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const told = (event: string) => new Promise(done => canvas.addEventListener(event, done, { once: true }));
    const card = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    card.loseContext();
    await told('webglcontextlost');
    window.play.steps.draw();
    await new Promise(done => setTimeout(done, 100));
    card.restoreContext();
    await told('webglcontextrestored');
    await new Promise(done => setTimeout(done, 100));
  });
  expect(Buffer.compare(await game.picture(), before)).toBe(0);
});

import { expect, test } from 'vitest';
import { visit } from './visit';

test('a phone takes the graphics card away and gives it back: the picture is the same', async () => {
  const game = await visit();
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

import { expect, test } from 'vitest';
import { visit } from './visit';

test('the page that players get starts by itself, in real time, with music', async () => {
  const { page, errors } = await visit();
  const music = page.waitForRequest(/\/audio_scene_.*\.mp3/);
  await page.goto(new URL('/', page.url()).href);
  await music;
  expect(errors).toEqual([]);
});

test('without WebGL the page says what is wrong', async () => {
  const { page } = await visit();
  await page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await page.goto(new URL('/', page.url()).href);
  expect(await page.getByRole('alert').textContent()).toContain('WebGL');
});

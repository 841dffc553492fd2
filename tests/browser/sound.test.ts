/*
 * Decodes three sounds of the login bundle in the browser and compares their lengths with those in
 * the bundle's index. The work runs inside the page, which hands back only a few numbers per sound
 * for the expectations.
 */
import { expect, test } from 'vitest';
import type { BundleIndex } from '../../src/engine/bundle';
import { arrive } from './visit';

const RATE = 22_050;

test('browsers give back each sound at its exact length, and music runs on over its end without a step', async () => {
  const { page } = await arrive();
  await page.goto('/CREDITS.md'); // any small file, so that the page may fetch others from there
  const heard = await page.evaluate(async rate => {
    const { audio }: BundleIndex = await (await fetch('bundles/login/index.json')).json();
    // decodeAudioData resamples to the rate of this context, so 2 seconds must give 2 × 22,050 =
    // 44,100 samples.
    const ears = new OfflineAudioContext(1, 1, rate);
    return Promise.all(
      ['audio/ui/dianji1', 'audio/scene/guaji', 'audio/scene/zhandou'].map(async path => {
        const { file, seconds } = audio[path];
        const sound = await ears.decodeAudioData(await (await fetch(`bundles/login/${file}`)).arrayBuffer());
        const wave = sound.getChannelData(0);
        return {
          path,
          tooLong: sound.length - Math.round(seconds * rate),
          step: Math.abs(wave[0] - wave[wave.length - 1]),
          loudest: wave.reduce((a, b) => Math.max(a, b), 0),
        };
      }),
    );
  }, RATE);
  for (const { path, tooLong, step, loudest } of heard) {
    expect(tooLong, path).toBe(0);
    expect(step, path).toBeLessThan(0.05);
    // Silence of the right length would pass both checks above.
    expect(loudest, path).toBeGreaterThan(0.1);
  }
});

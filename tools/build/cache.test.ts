/*
 * Builds a one-sound bundle through the cache twice in the same folder, cuts every file short in
 * between, and expects the second build to bring back the same sizes.
 */
import { mkdtempSync, rmSync, statSync, truncateSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { filesBelow } from '../files';
import { BundleWriter } from './bundle';
import { Cache } from './cache';

test.each([0, 0.5])('what a power cut has left of a file, %d of it, is made again', async share => {
  const folder = mkdtempSync(join(tmpdir(), 'cut-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const build = async () => {
    const data = await new Cache(join(folder, 'cache')).of('pictures', 'lamp', () => new Uint8Array(1000).fill(7));
    const bundle = new BundleWriter('res');
    bundle.addAudio('lamp', data, 1);
    bundle.write(folder);
    return filesBelow(folder).map(file => statSync(file).size);
  };
  const whole = await build();
  // Cache entry and bundle lie below the same folder, so both are cut: at 0.5 the sound's 1000
  // bytes become 500, which write() notices by the size.
  for (const file of filesBelow(folder)) truncateSync(file, Math.floor(statSync(file).size * share));
  expect(await build()).toEqual(whole);
});

/*
 * Checks that product repeats a build that had faults and keeps one that had none: three asks may
 * use up only two of the three prepared results.
 */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { CACHE } from './places';
import { product } from './product';

test('what was built with faults is built again each time, until it has none', async () => {
  // Otherwise the kept result could answer the next run's first ask.
  onTestFinished(() => rmSync(join(CACHE, 'products/trial.json')));
  const builds = [['a file is missing'], [], ['built once too often']];
  const make = async () => ({ made: { faults: builds.shift()! }, inputs: { files: [], folders: [] } });
  const ask = async () => (await product('trial', { isThere: () => true, make })).faults;
  expect([await ask(), await ask(), await ask()]).toEqual([['a file is missing'], [], []]);
});

/*
 * Sweeps a temporary folder three times to show that a file's removal depends on how long it has
 * been unwanted, not on its age.
 */
import { mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { sweep } from './files';

test('a file is swept a while after it was last wanted, however old it is', () => {
  const folder = mkdtempSync(join(tmpdir(), 'sweep-'));
  onTestFinished(() => {
    vi.useRealTimers();
    rmSync(folder, { recursive: true });
  });
  for (const name of ['gone', 'back']) {
    writeFileSync(join(folder, name), '');
    utimesSync(join(folder, name), 1000, 1000);
  }
  sweep(folder, new Set());
  expect(readdirSync(folder)).toHaveLength(2);
  sweep(folder, new Set(['back']));
  // No call can set a ctime back, so the clock moves on instead, past the ten minutes of grace.
  vi.setSystemTime(Date.now() + 3600_000);
  sweep(folder, new Set());
  expect(readdirSync(folder)).toEqual(['back']);
});

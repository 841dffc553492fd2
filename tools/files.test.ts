import { mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { alone, sweep } from './files';

test.each([
  ['had the same number as this one', String(process.pid)],
  ['is gone', '999999999'],
  ['had not written its number yet', ''],
])('a build goes on after one that was killed and %s', async (_, holder) => {
  const folder = mkdtempSync(join(tmpdir(), 'lock-'));
  try {
    const lock = join(folder, 'building');
    const killed = Date.now() / 1000 - (holder ? 300 : 900);
    writeFileSync(lock, holder);
    utimesSync(lock, killed, killed);
    expect(await Promise.race([alone(lock, async () => 'built'), new Promise(done => setTimeout(done, 1000, 'waits'))])).toBe('built');
  } finally {
    rmSync(folder, { recursive: true });
  }
});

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
  vi.setSystemTime(Date.now() + 3600_000);
  sweep(folder, new Set());
  expect(readdirSync(folder)).toEqual(['back']);
});

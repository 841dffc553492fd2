import { mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { alone } from './alone.mjs';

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

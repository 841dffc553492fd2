/*
 * Tries the lock on real files in a fresh temporary folder: a lock left by a killed process must
 * not block the next one, and a long holder renews its own but spares another's. A helper forges
 * locks by content and age, while mocked uptime and kill decide whether their holder seems alive.
 */
import { mkdtempSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import os from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { alone } from './alone.mjs';

let folder: string;
let lock: string;
beforeEach(() => {
  folder = mkdtempSync(join(os.tmpdir(), 'lock-'));
  lock = join(folder, 'building');
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
  rmSync(folder, { recursive: true });
});
/** Writes a lock as a process with this id would have done so many seconds ago. */
function leave(holder: string, seconds: number) {
  const then = Date.now() / 1000 - seconds;
  writeFileSync(lock, holder);
  utimesSync(lock, then, then);
}

const STRANGER = '1';

test.each([
  ['had the same number as this one', String(process.pid), 300],
  ['is gone', '999999999', 300],
  ['had not written its number yet', '', 900],
  ["has its number taken by another user's process", STRANGER, 900],
  ["has it taken since the machine's restart", STRANGER, 300, 200],
])('a build goes on after one that was killed and %s', async (_, holder, killed, uptime = 9999) => {
  // With 9999 seconds of uptime, a stranger's lock aged 300 is younger than the restart, so it
  // would still hold; with 200 it is older, hence void.
  vi.spyOn(os, 'uptime').mockReturnValue(uptime);
  vi.spyOn(process, 'kill').mockImplementation(id => {
    throw Object.assign(new Error(), { code: `${id}` === STRANGER ? 'EPERM' : 'ESRCH' });
  });
  leave(holder, killed);
  expect(await Promise.race([alone(lock, async () => 'built'), new Promise(done => setTimeout(done, 1000, 'waits'))])).toBe('built');
});

test('whoever builds for long keeps his lock, and leaves alone that of a next one', async () => {
  // Date stays real, since the lock's age is reckoned from the file's real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  await alone(lock, async () => {
    leave(String(process.pid), 590);
    vi.advanceTimersByTime(60_000);
    expect(Date.now() - statSync(lock).mtimeMs).toBeLessThan(60_000);
    writeFileSync(lock, STRANGER);
  });
  expect(readFileSync(lock, 'utf8')).toBe(STRANGER);
});

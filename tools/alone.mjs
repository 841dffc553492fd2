// Locks between processes. Plain JavaScript, for the installation of packages needs them, too.
import { readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import os from 'node:os';
import { patiently } from '../server/core/patience.mjs';

const MINUTE = 60_000;

/** Whether a process runs, perhaps another user's. */
function isRunning(id) {
  try {
    return process.kill(id, 0);
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** Whether the process whose id stands in a lock file still runs, and has renewed it within ten minutes. */
function isHeld(lock) {
  try {
    const holder = Number(patiently(() => readFileSync(lock, 'utf8')));
    const renewed = statSync(lock).mtimeMs;
    // after a restart of the machine another process may have the id; in a container, every start gets the same one
    if (renewed < Date.now() - 1000 * (holder === process.pid ? process.uptime() : os.uptime())) return false;
    return (!holder || isRunning(holder)) && Math.abs(Date.now() - renewed) < 10 * MINUTE;
  } catch (error) {
    // it has just been given back: the next one isn't ours to remove
    return error.code === 'ENOENT';
  }
}

/** Takes a lock. False while somebody else holds it. */
function take(lock) {
  try {
    patiently(() => writeFileSync(lock, String(process.pid), { flag: 'wx' }));
    return true;
  } catch (error) {
    // a full disk leaves it empty
    if (error.syscall === 'write') rmSync(lock, { force: true });
    if (error.code !== 'EEXIST') throw error;
  }
  // its holder may have been killed. Removing it needs a lock, too: of two at once, the slower one would remove what the other has just taken
  const removal = `${lock}.removal`;
  if (isHeld(lock) || !take(removal)) return false;
  try {
    if (!isHeld(lock)) patiently(() => rmSync(lock, { recursive: true, force: true }));
  } finally {
    giveBack(removal);
  }
  return take(lock);
}

/** Does something with a lock unless another process has taken it over. What the disk refuses here ends no build: the lock is void in ten minutes. */
function ifStillOurs(lock, run) {
  try {
    if (readFileSync(lock, 'utf8') === String(process.pid)) patiently(run);
  } catch {}
}
const renew = lock => ifStillOurs(lock, () => utimesSync(lock, new Date(), new Date()));
const giveBack = lock => ifStillOurs(lock, () => rmSync(lock));

/** Runs `run` under a lock, so that no other process of this project does the same at the same time. */
export async function alone(lock, run) {
  while (!take(lock)) await new Promise(done => setTimeout(done, 50));
  const renewing = setInterval(renew, MINUTE, lock);
  try {
    return await run();
  } finally {
    clearInterval(renewing);
    giveBack(lock);
  }
}

// Locks between processes. Plain JavaScript, for the installation of packages needs them, too.
import { readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';

const MINUTE = 60_000;

/** Whether the process whose id stands in a lock file still runs. */
function isHeld(lock) {
  try {
    const holder = Number(readFileSync(lock, 'utf8'));
    const taken = statSync(lock).mtimeMs;
    // in a container, every start gets the same process id
    if (holder === process.pid && taken < Date.now() - 1000 * process.uptime()) return false;
    if (holder) process.kill(holder, 0);
    return Date.now() - taken < 10 * MINUTE;
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/** Runs `run` under a lock, so that no other process of this project does the same at the same time. */
export async function alone(lock, run) {
  for (;;) {
    try {
      writeFileSync(lock, String(process.pid), { flag: 'wx' });
      break;
    } catch (error) {
      if (error.code !== 'EEXIST') throw error;
    }
    // the lock's holder may have been killed
    if (!isHeld(lock)) rmSync(lock, { recursive: true, force: true });
    else await new Promise(done => setTimeout(done, 50));
  }
  try {
    return await run();
  } finally {
    rmSync(lock, { force: true });
  }
}

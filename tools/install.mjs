// Installs packages when some are missing. What is broken off at any moment is mended by the next command.
import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync, renameSync, rmSync, statfsSync, writeFileSync } from 'node:fs';
import { patiently } from '../server/core/patience.mjs';
import { alone } from './alone.mjs';

const isWindows = process.platform === 'win32';
const mark = 'node_modules/.installed';
/** The packages before an update. */
const before = 'node_modules.before';
/** Held while packages are installed: a second command would take away what the first one installs. */
const lock = 'node_modules.lock';
const wanted = createHash('sha1').update(readFileSync('package-lock.json')).digest('hex');
/** Bytes that all packages take. */
const SIZE = 600e6;
const isInstalled = () => !existsSync(before) && existsSync(mark) && readFileSync(mark, 'utf8') === wanted;

/** After an update: the packages before come back unless all new ones are there. npm's own way back may end halfway. */
function settle() {
  if (!existsSync(before)) return;
  if (existsSync(mark)) return rmSync(before, { recursive: true });
  rmSync('node_modules', { recursive: true, force: true });
  patiently(() => renameSync(before, 'node_modules'));
}

function moveAside() {
  try {
    patiently(() => renameSync('node_modules', before));
  } catch (error) {
    if (isWindows) throw new Error(`${error.message}. Something may still use them, such as the game in another window`);
    if (!/EBUSY|EXDEV/.test(error.code)) throw error;
    // a mounted folder, as in a container, stays where it is: its packages are replaced in place
    rmSync(mark);
  }
}

async function install() {
  settle();
  if (isInstalled()) return;
  if (existsSync(mark)) moveAside();
  // exec: the process to kill is npm, not its shell
  const npm = spawn(`${isWindows ? '' : 'exec '}npm ci --no-audit --no-fund --loglevel=error`, { stdio: 'inherit', shell: true });
  // Asked to end, npm would clean up for half a minute, unseen, and take away what the next start installs.
  const breakOff = () => {
    if (isWindows) spawnSync('taskkill', ['/PID', `${npm.pid}`, '/T', '/F']);
    else npm.kill('SIGKILL');
    process.exit(1);
  };
  const signals = ['SIGINT', 'SIGTERM', 'SIGHUP'];
  for (const signal of signals) process.on(signal, breakOff);
  const [status] = await once(npm, 'exit');
  for (const signal of signals) process.off(signal, breakOff);
  if (status === 0) {
    try {
      patiently(() => renameSync(`${before}/.cache`, 'node_modules/.cache'));
    } catch {
      // there was none, or it is on another disk: the build makes all anew
    }
    writeFileSync(mark, wanted);
  }
  settle();
  if (status === 0) return;
  // npm's own words for a full disk lead astray
  const { bavail, bsize } = statfsSync('.');
  throw new Error(bavail * bsize < SIZE ? 'they need 600 MB more on this disk' : 'npm has said why');
}

if (!isInstalled()) {
  console.log('Installing packages …');
  await alone(lock, install).catch(error => {
    console.error(`The packages could not be installed: ${error.message}.`);
    process.exit(1);
  });
}

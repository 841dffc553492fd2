// How long npm start takes to serve the page in a fresh clone of the last commit, packages and all, and then once more.
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { ROOT } from '../build/places';
import { tell } from './report';

/** The limits, in seconds. */
const MOST = { first: 90, second: 3 };

/** Seconds until the page is there, and how many of them went into installing. */
async function start(folder: string): Promise<{ seconds: number; installing: number }> {
  const begun = performance.now();
  const passed = () => (performance.now() - begun) / 1000;
  // detached, as a process group of its own, so that the server can be killed together with npm
  const npm = spawn('npm start', { cwd: folder, env: { ...process.env, PORT: '0' }, stdio: ['ignore', 'pipe', 'ignore'], shell: true, detached: true });
  const closed = once(npm, 'close');
  let installing = 0;
  try {
    for await (const line of createInterface(npm.stdout)) {
      if (line.startsWith('added ')) installing = passed();
      const address = line.match(/http:\S+/)?.[0];
      if (address && (await fetch(address)).ok) return { seconds: passed(), installing };
    }
    throw new Error('npm start has served no page in a fresh clone');
  } finally {
    end(npm.pid!);
    npm.stdout.resume();
    await closed;
  }
}

function end(group: number) {
  try {
    if (process.platform === 'win32') execFileSync('taskkill', ['/pid', String(group), '/t', '/f']);
    else process.kill(-group);
  } catch {
    // the process has ended already
  }
}

export async function benchStarts(): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'bench-'));
  try {
    execFileSync('git', ['clone', '--quiet', ROOT, folder]);
    const [first, second] = [await start(folder), await start(folder)];
    const found = `${first.seconds.toFixed(0)} s by the clock, ${first.installing.toFixed(0)} of them for packages (limit ${MOST.first})`;
    tell('first npm start', found, first.seconds <= MOST.first);
    tell('second npm start', `${second.seconds.toFixed(1)} s by the clock (limit ${MOST.second})`, second.seconds <= MOST.second);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

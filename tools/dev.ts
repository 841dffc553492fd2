// npm run dev: the game and its server, built again after each change. The open page reloads on the same screen.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { watch } from 'node:fs';
import { join } from 'node:path';
import { buildAll } from './build/all';
import { ROOT } from './build/places';

let server: ChildProcess | undefined;
async function serve() {
  // wait for the old server to free its port
  if (server?.kill()) await once(server, 'exit');
  server = spawn(process.execPath, ['tools/run.mjs', 'start', '--dev'], { stdio: 'inherit' });
}

/** The problems of the last build, which are not printed again. */
let told: ReadonlySet<string> = new Set();
/** The server's code that runs. */
let served = '';

async function rebuild() {
  const begin = performance.now();
  try {
    const { problems, server: code } = await buildAll({ isDraft: true });
    for (const problem of problems) if (!told.has(problem)) console.warn(problem);
    told = new Set(problems);
    console.log(`built in ${((performance.now() - begin) / 1000).toFixed(1)} s`);
    // most changes are the client's alone
    if (code.file !== served) await serve();
    served = code.file;
  } catch (error) {
    // probably a half-saved change: the next one mends it
    console.error(error);
  }
}

let waiting: NodeJS.Timeout | undefined;
let building = rebuild();
for (const folder of ['src', 'content', 'server']) {
  watch(join(ROOT, folder), { recursive: true }, () => {
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      building = building.then(rebuild);
    }, 100);
  });
}
process.once('exit', () => server?.kill());

// npm run dev: the game and its server, built again after each change. The open page reloads on the same screen.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { watch } from 'node:fs';
import { join, sep } from 'node:path';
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

async function rebuild(files: ReadonlySet<string>) {
  const begin = performance.now();
  try {
    const { problems } = await buildAll({ isDraft: true });
    for (const problem of problems) if (!told.has(problem)) console.warn(problem);
    told = new Set(problems);
    console.log(`built in ${((performance.now() - begin) / 1000).toFixed(1)} s`);
  } catch (error) {
    // probably a half-saved change: the next one mends it
    console.error(error);
  }
  // the server also reads the content, the rules and the core that decides battles; any other change needs no restart
  if (!server || [...files].some(file => /^(server|content|src.(rules|battle.core))\b/.test(file))) await serve();
}

let changed = new Set<string>();
let waiting: NodeJS.Timeout | undefined;
let building = rebuild(changed);
for (const folder of ['src', 'content', 'server']) {
  watch(join(ROOT, folder), { recursive: true }, (_, file) => {
    changed.add(`${folder}${sep}${file}`);
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      const files = changed;
      changed = new Set();
      building = building.then(() => rebuild(files));
    }, 100);
  });
}
process.once('exit', () => server?.kill());

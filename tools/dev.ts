// npm run dev: the game and its server, built again after each change. The open page loads itself anew on the same screen.
import { type ChildProcess, spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { join, sep } from 'node:path';
import { buildAll } from './build/all';
import { ROOT } from './build/places';

let server: ChildProcess | undefined;
function serve() {
  server?.kill();
  server = spawn(process.execPath, ['tools/run.mjs', 'start', '--dev'], { stdio: 'inherit' });
}

async function rebuild(files: ReadonlySet<string>) {
  const begin = performance.now();
  try {
    const { problems } = await buildAll();
    for (const problem of problems.slice(0, 20)) console.warn(problem);
    if (problems.length > 20) console.warn(`… and ${problems.length - 20} more`);
    console.log(`built in ${((performance.now() - begin) / 1000).toFixed(1)} s`);
  } catch (error) {
    // half a change: the next one mends it
    console.error(error);
  }
  // the page needs no new server, but the server reads these, too
  if (!server || [...files].some(file => /^(server|content|src.rules)/.test(file))) serve();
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

// Second step of every command: has missing packages installed, then runs tools/start.ts.
// Plain JavaScript, for nothing is installed on a fresh machine.
import { delimiter, dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
// npm lies beside the node that runs. A service may know neither, nor have any PATH.
process.env.PATH = `${dirname(process.execPath)}${delimiter}${process.env.PATH ?? '/usr/bin:/bin'}`;

// npm hands a signal on to its shell only. When that is gone, the command ends, too: the server would keep its port, unseen.
const shell = process.ppid;
if (process.env.npm_lifecycle_event) {
  const watch = setInterval(() => {
    if (process.ppid === shell) return;
    clearInterval(watch);
    process.kill(process.pid, 'SIGTERM');
  }, 500);
  watch.unref();
}

await import('./install.mjs');

// a fresh Windows lacks a library that SQLite's package needs
if (process.platform === 'win32') {
  await import('libsql').catch(error => {
    if (error.code !== 'ERR_DLOPEN_FAILED') throw error;
    console.error("This needs Microsoft's Visual C++ Redistributable: install https://aka.ms/vs/17/release/vc_redist.x64.exe and start again.");
    process.exit(1);
  });
}

const [command, ...rest] = process.argv.slice(2);
process.argv.splice(1, process.argv.length, `tools/${command}.ts`, ...rest);
const { register } = await import('tsx/esm/api');
register();
await import(`./${command}.ts`);

// First step of every command: node tools/run.mjs start. Installs packages when some are missing, then runs tools/start.ts.
// Plain JavaScript, for nothing is installed on a fresh machine.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node.js 20.19 or newer; here is ${process.versions.node}.`);
  process.exit(1);
}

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

const mark = 'node_modules/.installed';
const wanted = createHash('sha1').update(readFileSync('package-lock.json')).digest('hex');
if (!existsSync(mark) || readFileSync(mark, 'utf8') !== wanted) {
  console.log('Installing packages …');
  const npm = spawnSync('npm', [existsSync('node_modules') ? 'install' : 'ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // null: it couldn't be started, or was stopped
  if (npm.status !== 0) {
    console.error(`The packages could not be installed. ${npm.error?.message ?? ''}`);
    process.exit(npm.status ?? 1);
  }
  writeFileSync(mark, wanted);
}

const [command, ...rest] = process.argv.slice(2);
process.argv.splice(1, process.argv.length, `tools/${command}.ts`, ...rest);
const { register } = await import('tsx/esm/api');
register();
await import(`./${command}.ts`);

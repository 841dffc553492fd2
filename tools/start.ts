// npm start: builds what has changed and serves the game and its server on this machine.
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { diskTrouble, SaveError } from '../server/core/savefile';
import { alone } from './alone.mjs';
import { buildAll } from './build/all';
import { CACHE, DIST, ROOT } from './build/places';

const isDev = process.argv.includes('--dev');
if (!isDev) console.log('Building what has changed; the first time, all pictures and sounds are made, which takes some minutes …');
const { faults, problems } = await buildAll({ isDraft: isDev }).catch(error => {
  const trouble = diskTrouble(error);
  if (!trouble) throw error;
  console.error(`The game can't be built in ${ROOT}: ${trouble}.`);
  process.exit(1);
});
// stand-ins for broken files are for developers only: nobody should play his save on them unawares
if (faults.length && !isDev) {
  console.error(`${faults.join('\n')}\nThe game doesn't start with broken files.`);
  process.exit(1);
}
if (problems.length) console.warn(`${problems.length} pictures or names are missing; npm run build lists them.`);

const { startServer } = await import('../server');
const { PORT, NAMES } = process.env;
// Windows' `set HOST=0.0.0.0 && npm start` leaves a blank behind it
const HOST = process.env.HOST?.trim();
const port = Number(PORT || 8080);
const names = NAMES?.split(/[\s,]+/);
const isForeign = `HOST=${HOST} is no address of this machine. HOST=0.0.0.0 takes all that it has.`;
/** By the code of the error: why the server can't listen. */
const REFUSED: Record<string, string> = {
  EADDRINUSE: `Port ${port} is taken, perhaps by this game in another window. PORT=9000 takes another one.`,
  EACCES: `This user may not take port ${port}. PORT=9000 takes another one.`,
  ERR_SOCKET_BAD_PORT: `PORT=${PORT} is no port. It has to be a number up to 65535, such as PORT=9000.`,
  EADDRNOTAVAIL: isForeign,
  ENOTFOUND: isForeign,
  EAI_AGAIN: isForeign,
};
const options = { port, host: HOST || undefined, names, folder: `${ROOT}/save`, files: DIST, hasPublisher: isDev };
// one at a time: the slower one of two first starts would replace the save that the other has just begun
const server = await alone(join(CACHE, 'start.lock'), () => startServer(options)).catch((error: NodeJS.ErrnoException) => {
  const words = error instanceof SaveError ? error.message : REFUSED[error.code ?? ''];
  if (!words) throw error;
  console.error(words);
  process.exit(1);
});
/** Where the game answers: on all of this machine's addresses, or on one alone. */
function hosts(): string[] {
  if (!HOST || HOST === '127.0.0.1') return ['localhost'];
  if (HOST !== '0.0.0.0' && HOST !== '::') return [HOST.includes(':') ? `[${HOST}]` : HOST];
  const own = Object.values(networkInterfaces()).flatMap(list => list ?? []);
  return ['localhost', ...own.filter(({ family, internal }) => family === 'IPv4' && !internal).map(({ address }) => address)];
}
const pages = hosts().map(name => `  http://${name}:${server.port}/${isDev ? 'play.html?as=mid' : ''}\n`);
console.log(`\n  掌灯江湖 · The Lamplit Road\n${pages.join('')}\n  Ctrl+C ends it; everything is saved.`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.close();
    process.exit(0);
  });
}

// npm start: builds what has changed and serves the game and its server on this machine.
import { diskTrouble, SaveError } from '../server/core/savefile';
import { buildAll } from './build/all';
import { DIST, ROOT } from './build/places';

const isDev = process.argv.includes('--dev');
if (!isDev) console.log('Building what has changed; the first time, all pictures and sounds are made …');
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
const port = Number(process.env.PORT ?? 8080);
const names = process.env.NAMES?.split(/[\s,]+/);
const options = { port, host: process.env.HOST, names, folder: `${ROOT}/save`, files: DIST, hasPublisher: isDev };
const server = await startServer(options).catch((error: NodeJS.ErrnoException) => {
  if (error.code === 'EADDRINUSE') console.error(`Port ${port} is taken, perhaps by this game in another window. PORT=9000 takes another one.`);
  else if (error instanceof SaveError) console.error(error.message);
  else throw error;
  process.exit(1);
});
console.log(`\n  掌灯江湖 · The Lamplit Road\n  http://localhost:${server.port}/${isDev ? 'play.html?as=mid' : ''}\n\n  Ctrl+C ends it; everything is saved.`);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.close();
    process.exit(0);
  });
}

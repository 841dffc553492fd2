// npm start: builds what has changed and serves the game and its server on this machine.
import { startServer } from '../server';
import { buildAll } from './build/all';
import { DIST, ROOT } from './build/places';

const { problems } = await buildAll();
if (problems.length) console.warn(`${problems.length} pictures or names are missing; npm run build lists them.`);

const port = Number(process.env.PORT ?? 8080);
const server = await startServer({ port, host: process.env.HOST, folder: `${ROOT}/save`, files: DIST }).catch((error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken, perhaps by this game in another window. PORT=9000 takes another one.`);
  process.exit(1);
});
console.log(
  `\n  掌灯江湖 · The Lamplit Road\n  http://localhost:${server.port}/${process.argv.includes('--dev') ? 'play.html?as=mid' : ''}\n\n  Ctrl+C ends it; everything is saved.`,
);
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, async () => {
    await server.close();
    process.exit(0);
  });
}

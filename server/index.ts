// The game server on a network: the built client, the login road, the game and the chat, all on one port.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { WebSocketServer } from 'ws';
import { Publisher } from './channels/publisher';
import { hashAside } from './core/doorman';
import type { Game } from './core/game';
import { type Opener, prepareGame } from './core/open';
import { everySecond } from './core/platform';
import { Timekeeper } from './core/timekeeper';
import { serveFile } from './network/files';
import { Origins } from './network/origins';
import { plugIn } from './network/sockets';
import { comesFrom, reachedBy } from './network/visitors';
import { Roads } from './roads';

export interface ServerOptions {
  /** The port to listen on; 0 takes any free one. */
  port: number;
  /** Only this machine can reach the server unless another address is given. */
  host?: string;
  /** Host names and addresses that the server accepts beside this machine's own. */
  names?: readonly string[];
  /** The folder of the save. */
  folder?: string;
  /** The folder of the built client. */
  files?: string;
  /** Whether to run the stand-in for the publishers' servers, too. */
  hasPublisher?: boolean;
}

export interface RunningServer {
  port: number;
  close(): Promise<void>;
}

/** The longest message accepted, in bytes; far above any that the client sends. Whoever isn't logged in has to be much shorter. */
const LONGEST_MESSAGE = 1 << 16;

/** Starts the server. A bundled one passes `prepared`, because it has no folders to find its modules in. */
export async function startServer(options: ServerOptions, prepared?: Opener): Promise<RunningServer> {
  const { port, host = '127.0.0.1', names = [], folder, files, hasPublisher } = options;
  const open = prepared ?? (await prepareGame());
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  let game: Game;
  try {
    // Open the save only now: a server that finds its port taken must not touch it.
    game = open({ clock: new Timekeeper(console.warn), folder, hasher: hashAside });
  } catch (error) {
    server.close();
    throw error;
  }
  const origins = new Origins(names);
  const roads = new Roads(game, hasPublisher ? new Publisher(game) : undefined);
  server.on('request', (request, response) => void serve(roads, origins, files, request, response));
  const sockets = new WebSocketServer({
    server,
    maxPayload: LONGEST_MESSAGE,
    // One message a turn of the event loop, so that all sockets take turns.
    allowSynchronousEvents: false,
    verifyClient: ({ req: { headers } }, done) => done(origins.isOurHost(headers) && origins.isOurPage(headers), 403),
  });
  sockets.on('connection', (socket, { url }) => plugIn(game, socket, url ?? ''));
  const stopClock = everySecond(() => game.tick());
  return {
    port: (server.address() as { port: number }).port,
    async close() {
      stopClock();
      for (const socket of sockets.clients) socket.terminate();
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
      game.store.close();
    },
  };
}

async function serve(roads: Roads, origins: Origins, files: string | undefined, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const answer = (status: number, type: string, text: string) =>
    void response.writeHead(status, { 'content-type': `${type}; charset=utf-8`, 'cache-control': 'no-store' }).end(text);
  try {
    const url = reachedBy(request.headers) + request.url;
    const road = roads.to(url, comesFrom(request));
    if (!origins.isOurHost(request.headers)) answer(403, 'text/plain', 'This server does not answer to that name. Start it with NAMES=that.name if it should.');
    else if (!road) await serveFile(files, new URL(url).pathname, request, response);
    else if (!origins.isOurPage(request.headers)) answer(403, 'text/plain', "Only the game's own page may ask this.");
    else road(text => answer(200, 'application/json', text));
  } catch {
    // The URL is malformed.
    response.writeHead(400).end();
  }
}

// The game server on a network: the built client, the login road, the game and the chat, all on one port.
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { pipeline } from 'node:stream';
import { createGzip } from 'node:zlib';
import { type RawData, WebSocketServer } from 'ws';
import type { Game } from './core/game';
import { loginRoad } from './core/loginroad';
import { type Opener, prepareGame } from './core/open';
import { everySecond, machine } from './core/platform';

export interface ServerOptions {
  /** 0 takes any free port. */
  port: number;
  /** Only this machine can reach the server unless another address is given. */
  host?: string;
  /** Where the game is kept. */
  folder?: string;
  /** The built client. */
  files?: string;
}

export interface RunningServer {
  port: number;
  close(): Promise<void>;
}

/** No message of the client comes near it. */
const LONGEST_MESSAGE = 1 << 20;

/** prepared: for a server in one bundle, which has no folders to find its modules in. */
export async function startServer({ port, host = '127.0.0.1', folder, files }: ServerOptions, prepared?: Opener): Promise<RunningServer> {
  const open = prepared ?? (await prepareGame());
  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, resolve);
  });
  // Only now: a second server that finds its port taken must not have touched the first one's game.
  const game = open({ clock: machine, folder });
  server.on('request', (request, response) => void serve(game, files, request, response));
  const sockets = new WebSocketServer({ server, maxPayload: LONGEST_MESSAGE });
  sockets.on('connection', (socket, { url }) => {
    const line = game.connect(url ?? '', { send: text => socket.send(text), close: () => socket.close() });
    socket.on('message', (data: RawData) => line.receive(String(data)));
    socket.on('close', () => line.closed());
    // What breaks a connection also closes it.
    socket.on('error', () => {});
  });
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

async function serve(game: Game, files: string | undefined, request: IncomingMessage, response: ServerResponse): Promise<void> {
  try {
    const url = `http://${request.headers.host ?? 'localhost'}${request.url}`;
    const answer = loginRoad(game, url);
    if (answer) response.writeHead(answer.status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' }).end(answer.text);
    else await serveFile(files, new URL(url).pathname, request, response);
  } catch {
    // An address that can't be read.
    response.writeHead(400).end();
  }
}

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

async function serveFile(folder: string | undefined, pathname: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const path = folder && join(folder, normalize(decodeURIComponent(pathname)));
  const wanted = path?.endsWith(sep) ? `${path}index.html` : path;
  const info = wanted && !wanted.includes('\0') ? await stat(wanted).catch(() => undefined) : undefined;
  if (!wanted || !info?.isFile()) {
    response.writeHead(404).end();
    return;
  }
  // Names with a hash never change their content.
  const cache = /[.-][\w-]{8,}\.\w+$/.test(wanted) && extname(wanted) !== '.html' ? 'max-age=31536000, immutable' : 'no-cache';
  const headers = { 'content-type': TYPES[extname(wanted)] ?? 'application/octet-stream', 'cache-control': cache };
  const file = createReadStream(wanted);
  // Pictures, sounds and fonts are packed already.
  if (/^text|json/.test(headers['content-type']) && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
    response.writeHead(200, { ...headers, 'content-encoding': 'gzip', vary: 'accept-encoding' });
    pipeline(file, createGzip(), response, () => {});
  } else {
    response.writeHead(200, { ...headers, 'content-length': info.size });
    pipeline(file, response, () => {});
  }
}

// Serves the files of the built client.
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { pipeline } from 'node:stream';
import { createGzip } from 'node:zlib';

/**
 * The keys match what `extname` returns, dot included and in lower case. Anything else is sent as
 * plain bytes. Types that begin with text or contain json are also the ones that get compressed.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.md': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

export async function serveFile(folder: string | undefined, pathname: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  // Decoding comes before `normalize`, so that encoded dots and slashes are resolved, too. In a
  // path that starts with a slash, `..` stops at the root: `/../secret.txt` becomes `/secret.txt`
  // within the folder. A broken escape throws, and the caller gets the rejection.
  const path = folder && join(folder, normalize(decodeURIComponent(pathname)));
  const wanted = path?.endsWith(sep) ? `${path}index.html` : path;
  const info = wanted && !wanted.includes('\0') ? await stat(wanted).catch(() => undefined) : undefined;
  if (!wanted || !info?.isFile()) {
    response.writeHead(404).end();
    return;
  }
  // A file with a hash in its name never changes, so it may be cached for good.
  const cache = /[.-][\w-]{8,}\.\w+$/.test(wanted) && extname(wanted) !== '.html' ? 'max-age=31536000, immutable' : 'no-cache';
  const headers = { 'content-type': TYPES[extname(wanted)] ?? 'application/octet-stream', 'cache-control': cache };
  const file = createReadStream(wanted);
  // Pictures, sounds and fonts are packed already.
  if (/^text|json/.test(headers['content-type']) && /\bgzip\b/.test(String(request.headers['accept-encoding']))) {
    // No length here, as the packed size is not known yet. `vary` keeps caches from giving this
    // form to clients that cannot unpack it.
    response.writeHead(200, { ...headers, 'content-encoding': 'gzip', vary: 'accept-encoding' });
    pipeline(file, createGzip(), response, () => {});
  } else {
    response.writeHead(200, { ...headers, 'content-length': info.size });
    // The headers are out by now, so a failure can no longer become an error status; `pipeline`
    // just closes the streams.
    pipeline(file, response, () => {});
  }
}

// The stand-in app in a browser: its disk is one of the browser's caches. It installs the game at the first visit, and from then on runs what is installed.
import type { AppFiles, Bytes } from '../../src/engine/appfiles';
import { MANIFEST, parseManifest } from '../../src/login/update/manifest';
import { PACKAGE, type Phone } from './phone';

/** The page whose script the app starts. A real one would take index.html. */
const PAGE = 'play.html';

const bytesOf = async (response: Response) => new Uint8Array(await response.arrayBuffer());
const digestOf = async (bytes: Bytes) =>
  Array.from(new Uint8Array(await crypto.subtle.digest('SHA-256', bytes)), byte => byte.toString(16).padStart(2, '0')).join('');

async function receive(url: string, progress = (_bytes: number) => {}, signal?: AbortSignal): Promise<Bytes> {
  const response = await fetch(url, { cache: 'no-store', redirect: 'error', signal });
  if (!response.ok || !response.body) throw new Error(`${url}: ${response.status}`);
  let count = 0;
  const counter = new TransformStream<Bytes, Bytes>({
    transform(chunk, onward) {
      progress((count += chunk.length));
      onward.enqueue(chunk);
    },
  });
  return bytesOf(new Response(response.body.pipeThrough(counter)));
}

/** Runs `work` and passes its result to a callback, or `failed` when it throws. */
const answer = <T>(work: () => Promise<T>, failed: NoInfer<T>, done: (result: T) => void) =>
  void work()
    .catch(() => failed)
    .then(done);

/** A Phone whose disk is a cache of the browser. */
export class BrowserPhone implements Phone {
  private opened?: Promise<Cache>;

  constructor(private readonly name: string) {}

  private get disk(): Promise<Cache> {
    return (this.opened ??= caches.open(this.name));
  }

  read: Phone['read'] = (files, done) => answer(() => this.first(files), null, done);

  list: Phone['list'] = (folder, done) =>
    answer(async () => (await (await this.disk).keys()).map(({ url }) => new URL(url).pathname).filter(file => file.startsWith(folder)), [], done);

  write: Phone['write'] = (file, bytes, done) => answer(() => this.put(file, bytes).then(() => true), false, done);

  remove: Phone['remove'] = (files, done) => void Promise.allSettled(files.map(async file => (await this.disk).delete(file))).then(done);

  download: Phone['download'] = (url, progress, done) => {
    const abort = new AbortController();
    const { signal } = abort;
    answer<Bytes | null>(
      () => receive(url, bytes => signal.aborted || progress(bytes), signal),
      null,
      bytes => signal.aborted || done(bytes),
    );
    return () => abort.abort();
  };

  sha256: Phone['sha256'] = (bytes, done) => answer(() => digestOf(bytes), '', done);

  /** Takes the server's release as the app's package, unless there is one. Its manifest comes last, so half a package counts as none. */
  async install(begun: () => void): Promise<void> {
    if (await this.first([PACKAGE + MANIFEST])) return;
    begun();
    const manifest = await receive(MANIFEST);
    const left = parseManifest(manifest)?.assets;
    if (!left) throw new Error(`${MANIFEST} is damaged`);
    const lane = async () => {
      for (let entry = left.pop(); entry; entry = left.pop()) {
        const bytes = await receive(entry.path);
        if ((await digestOf(bytes)) !== entry.sha256) throw new Error(`${entry.path} is not what ${MANIFEST} says`);
        await this.put(PACKAGE + entry.path, bytes);
      }
    };
    await Promise.all(Array.from({ length: 6 }, lane));
    await this.put(PACKAGE + MANIFEST, manifest);
  }

  uninstall(): Promise<boolean> {
    return caches.delete(this.name);
  }

  private async first(files: readonly string[]): Promise<Bytes | null> {
    for (const file of files) {
      const found = await (await this.disk).match(file);
      if (found) return bytesOf(found);
    }
    return null;
  }

  private async put(file: string, bytes: Bytes): Promise<void> {
    await (await this.disk).put(file, new Response(bytes));
  }
}

/** Matches the name of another module in the built code: in a static import, or anywhere else. */
const NEIGHBOUR = /(\bfrom ?|\bimport ?)?["'`]\.\/([\w.-]+\.js)["'`]/g;

/** Runs the installed script. Its modules have no folder here, so each gets an address of its own, by which the others then name it. */
export async function runInstalled(files: AppFiles): Promise<void> {
  const read = (path: string) => new Promise<Bytes>((found, failed) => files.find(path, bytes => (bytes ? found(bytes) : failed(new Error(`no ${path}`)))));
  const textOf = async (path: string) => new TextDecoder().decode(await read(path));
  const paths = parseManifest(await read(MANIFEST))?.assets.map(({ path }) => path) ?? [];
  const modules = paths.filter(path => path.endsWith('.js'));
  const code = new Map(await Promise.all(modules.map(async path => [path.replace('code/', ''), await textOf(path)] as const)));

  const installedModules: Record<string, string> = {};
  const link = (_all: string, keyword: string | undefined, name: string) => (keyword ? `${keyword}"${addressOf(name)}"` : `installedModules["${name}"]`);
  const addressOf = (name: string): string =>
    (installedModules[name] ??= URL.createObjectURL(new Blob([code.get(name)!.replace(NEIGHBOUR, link)], { type: 'text/javascript' })));
  for (const name of code.keys()) addressOf(name);
  Object.assign(globalThis, { installedModules });

  const [, entry] = (await textOf(PAGE)).match(/<script [^>]*src="\.\/code\/([^"]+)"/)!;
  await import(/* @vite-ignore */ addressOf(entry));
}

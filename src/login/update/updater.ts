// Downloads a newer release into a folder of its own. Nothing reads from there until the folder is made a search path, so a failure harms nothing.
import { type AppFiles, type Bytes, platform } from '../../engine';
import { trustedAddress } from '../../foundation/addresses';
import { differences, type Entry, MANIFEST, type Manifest, parseManifest } from './manifest';

export type UpdateEvent =
  | { code: 'noLocalManifest' | 'noRemoteManifest' | 'upToDate' }
  | { code: 'newVersion'; total: number }
  | { code: 'progress'; bytes: number; total: number }
  | { code: 'fileFailed'; path: string; message: string }
  | { code: 'failed'; message: string }
  | { code: 'finished'; message: string; searchPaths: string[] };

export interface UpdateHooks {
  /** Below 0 when the second version is the newer one. */
  compare(installed: string, offered: string): number;
  /** Checks a downloaded file's hash; only a file that passes is kept. */
  verify(entry: Entry, sha256: string): boolean;
  tell(event: UpdateEvent): void;
}

/** A newer release that is being downloaded. */
interface Release {
  version: string;
  manifest: Bytes;
  url: string;
  folder: string;
  /** The files that differ, each with the number of bytes received so far. */
  wanted: Map<Entry, number>;
}

const AT_ONCE = 4;
/** A download that receives nothing for this many milliseconds is given up. */
const SILENCE_MS = 10_000;

const sum = (numbers: number[]) => numbers.reduce((a, b) => a + b, 0);
const totalOf = ({ wanted }: Release) => sum([...wanted.keys()].map(({ size }) => size));

export class Updater {
  private installed?: Manifest;
  private release?: Release;
  /** Files that are not on the disk yet, and not on their way. */
  private missing: Entry[] = [];
  private isStopped = false;

  /** storagePath: the folder below which releases are kept. */
  constructor(
    private readonly files: AppFiles,
    private readonly storagePath: string,
    private readonly hooks: UpdateHooks,
  ) {}

  /** Loads the manifest of the installed release; done hears whether there is one. */
  loadLocalManifest(path: string, done: (isLoaded: boolean) => void): void {
    this.files.find(path, bytes => {
      this.installed = bytes ? parseManifest(bytes) : undefined;
      if (!this.isStopped) done(!!bytes);
    });
  }

  /** Looks for a newer release. Ends in one event: a manifest is missing, all is up to date, or there is a new version. */
  check(): void {
    const { installed } = this;
    const url = trustedAddress(installed?.packageUrl);
    if (!installed || !url) {
      this.tell({ code: installed ? 'noRemoteManifest' : 'noLocalManifest' });
      return;
    }
    this.tidy(installed, () => this.download(url + MANIFEST, manifest => this.tell(this.compare(installed, url, manifest))));
  }

  /** Fetches all that is still missing of the new version, and ends in `failed` or `finished`. */
  update(): void {
    const { release } = this;
    if (!release) return;
    const queue = this.missing.splice(0);
    let lanes = AT_ONCE;
    const next = () => {
      if (this.isStopped) return;
      const entry = queue.shift();
      if (!entry) {
        if (--lanes === 0) this.conclude(release);
        return;
      }
      this.fetch(release, entry, failure => {
        if (failure) {
          // after a time-out the remaining files fail too, or each would wait just as long
          this.missing.push(entry, ...(failure === 'timed out' ? queue.splice(0) : []));
          release.wanted.set(entry, 0);
          this.tell({ code: 'fileFailed', path: entry.path, message: failure });
        }
        next();
      });
    };
    for (let lane = 0; lane < AT_ONCE; lane++) next();
  }

  /** Stops the update: no more downloads, writes or events. */
  stop(): void {
    this.isStopped = true;
  }

  private tell(event: UpdateEvent): void {
    if (!this.isStopped) this.hooks.tell(event);
  }

  /** Removes what is never read: the rest of a failed update, and files that a later release has replaced or dropped. */
  private tidy({ assets }: Manifest, done: () => void): void {
    this.files.list(`${this.storagePath}/`, stored => {
      const unread = new Set(stored);
      for (const { path } of [...assets, { path: MANIFEST }]) this.files.searchPaths.some(folder => unread.delete(folder + path));
      if (!this.isStopped) this.files.remove([...unread], done);
    });
  }

  private compare(installed: Manifest, url: string, manifest: Bytes | string): UpdateEvent {
    const offered = typeof manifest !== 'string' && parseManifest(manifest);
    if (!offered) return { code: 'noRemoteManifest' };
    const { version } = offered;
    if (this.hooks.compare(installed.version, version) >= 0) return { code: 'upToDate' };
    this.missing = differences(installed, offered);
    this.release = { version, manifest, url, folder: `${this.storagePath}/${version}/`, wanted: new Map(this.missing.map(entry => [entry, 0])) };
    return { code: 'newVersion', total: totalOf(this.release) };
  }

  /** Downloads, checks and writes one file; done hears what went wrong, if anything. */
  private fetch(release: Release, entry: Entry, done: (failure?: string) => void): void {
    const progress = (bytes: number) => {
      release.wanted.set(entry, Math.min(bytes, entry.size));
      this.tell({ code: 'progress', bytes: sum([...release.wanted.values()]), total: totalOf(release) });
    };
    const keep = (bytes: Bytes) =>
      this.files.sha256(bytes, digest => {
        if (this.isStopped) return;
        if (!this.hooks.verify(entry, digest)) return done('damaged');
        progress(entry.size);
        this.files.write(release.folder + entry.path, bytes, ok => done(ok ? undefined : 'no room'));
      });
    this.download(release.url + entry.path, bytes => (typeof bytes === 'string' ? done(bytes) : keep(bytes)), progress);
  }

  private download(url: string, done: (result: Bytes | 'not received' | 'timed out') => void, progress = (_bytes: number) => {}): void {
    const watch = () =>
      platform.setTimeout(() => {
        giveUp();
        done('timed out');
      }, SILENCE_MS);
    let silence = watch();
    const giveUp = this.files.download(
      url,
      bytes => {
        platform.clearTimeout(silence);
        silence = watch();
        progress(bytes);
      },
      bytes => {
        platform.clearTimeout(silence);
        done(bytes ?? 'not received');
      },
    );
  }

  private conclude({ version, manifest, folder, wanted }: Release): void {
    if (this.missing.length) {
      this.tell({ code: 'failed', message: `${wanted.size - this.missing.length} / ${wanted.size}` });
      return;
    }
    this.files.write(folder + MANIFEST, manifest, ok =>
      this.tell(ok ? { code: 'finished', message: version, searchPaths: [folder] } : { code: 'failed', message: 'no room' }),
    );
  }
}

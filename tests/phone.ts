// The phone under a test's stand-in app: a disk in memory, and the host that offers releases.
import type { Bytes } from '../src/engine/appfiles';
import { type Files, sha256 } from '../tools/build/manifest';
import { PACKAGE, type Phone } from '../tools/hosts/phone';
import type { World } from './world';

/** The test client among the files of a release. */
export const SCRIPT = 'code/client.cjs';

/** damaged: a byte is wrong. cut: the connection breaks half way. silent: nothing more comes, and nobody says so. */
export type Mishap = 'damaged' | 'cut' | 'silent';

/** Milliseconds that each half of a download takes. */
const HALF_MS = 200;

/** A Phone in memory, whose downloads can be made to fail. */
export class TestPhone implements Phone {
  /** What was written since the app was installed. */
  readonly disk: Files = new Map();
  isFull = false;
  offered: Files = new Map();
  /** Every address that was downloaded. */
  readonly asked: string[] = [];
  mishap: (path: string) => Mishap | undefined = () => undefined;
  /** Counts the app's launches: an answer to an earlier one reaches nobody. */
  private launches = 0;

  /** `installed` reads a file of the app's package. */
  constructor(
    private readonly world: World,
    private readonly installed: (path: string) => Bytes | undefined,
  ) {}

  launch(): void {
    this.launches++;
  }

  first(files: readonly string[]): Bytes | undefined {
    return files.map(file => (file.startsWith(PACKAGE) ? this.installed(file.slice(PACKAGE.length)) : this.disk.get(file))).find(Boolean);
  }

  read: Phone['read'] = (files, done) => this.later(() => done(this.first(files) ?? null));
  list: Phone['list'] = (folder, done) => this.later(() => done([...this.disk.keys()].filter(file => file.startsWith(folder))));
  sha256: Phone['sha256'] = (bytes, done) => this.later(() => done(sha256(bytes)));

  write: Phone['write'] = (file, bytes, done) => {
    if (!this.isFull) this.disk.set(file, bytes);
    this.later(() => done(!this.isFull));
  };

  remove: Phone['remove'] = (files, done) => {
    for (const file of files) this.disk.delete(file);
    this.later(done);
  };

  download: Phone['download'] = (url, progress, done) => {
    this.asked.push(url);
    const path = new URL(url).pathname.slice(1);
    const bytes = this.offered.get(path);
    const mishap = this.mishap(path);
    const whole = mishap === 'damaged' ? bytes?.map((byte, at) => (at ? byte : byte ^ 1)) : bytes;
    let isWanted = true;
    if (bytes) this.later(() => isWanted && progress(bytes.length >> 1), HALF_MS);
    if (mishap !== 'silent') this.later(() => isWanted && done((mishap !== 'cut' && whole) || null), 2 * HALF_MS);
    return () => {
      isWanted = false;
    };
  };

  private later(run: () => void, ms = 0): void {
    const { launches } = this;
    this.world.later(() => launches === this.launches && run(), ms);
  }
}

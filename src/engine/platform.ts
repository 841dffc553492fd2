// What the game needs of the device it runs on. browser.ts and headless.ts are its two forms.
import type { AppFiles } from './appfiles';

export interface Socket {
  onopen: (() => void) | null;
  onmessage: ((event: { data: string }) => void) | null;
  onclose: ((event: { code: number; reason: string }) => void) | null;
  onerror: (() => void) | null;
  /** 0 connecting, 1 open, 2 closing, 3 closed. */
  readonly readyState: number;
  send(text: string): void;
  close(): void;
}

/** Texts by key that outlive the program. */
export interface Storage {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
}
/** done gets status and body; status 0 and null when no answer came. */
export type Get = (url: string, done: (status: number, text: string | null) => void) => void;
/** Measures text in a CSS font, as the 2D context of a canvas does. */
export interface Measurer {
  font: string;
  measureText(text: string): { width: number };
}

/** What a host page, a mini-game platform or an app has set before the game starts, and where it looks for the game's answers. */
export type Globals = Record<string, unknown>;
/** The bridge of an app that the game runs in; it sets the global nativeApp. */
export interface NativeApp {
  readonly os: 'ios' | 'android';
  readonly files: AppFiles;
  /** Calls a static method of one of the app's classes. */
  call(owner: string, method: string, text?: string): unknown;
}
/** The platform's fields that follow from the globals and the operating system. In an app the bundles are files of the app. */
export function surroundings(globals: Globals, os: Platform['os']): Pick<Platform, 'globals' | 'app' | 'isNative' | 'os'> {
  const app = globals.nativeApp as NativeApp | undefined;
  return { globals, app, isNative: !!app, os: app?.os ?? os, ...(app && { readFile: readerOf(app) }) };
}

/** Reads the bundles out of an app's files. */
const readerOf =
  ({ files }: NativeApp): Platform['readFile'] =>
  (path, as, done) =>
    files.find(`bundles/${path}`, bytes => {
      if (bytes) done(null, as === 'text' ? new TextDecoder().decode(bytes) : new Uint8Array(bytes).buffer);
      else done(new Error(`no file ${path}`), null);
    });

export interface Platform {
  readonly storage: Storage;
  readonly http: { readonly get: Get };
  socket(url: string): Socket;
  /** Milliseconds since 1970. */
  now(): number;
  /** A random number from 0 to below 1. */
  random(): number;
  /** The languages that the player reads, the best first, as the browser names them: zh-CN, en … */
  readonly languages: readonly string[];
  readonly os: 'ios' | 'android' | 'windows' | 'mac' | 'linux';
  /** Runs in an application's shell and not in a browser. */
  readonly isNative: boolean;
  readonly app?: NativeApp;
  readonly globals: Globals;
  /** A developer's preview: channels can be switched, and all of them log in with account and password. */
  readonly isPreview: boolean;
  /** The address of the game's own page. */
  readonly address: string;
  /** Without a screen nothing is drawn or heard; everything else is the same. */
  readonly hasScreen: boolean;
  readonly clipboard: { write(text: string, done?: (ok: boolean) => void): void };
  /** Names the game's page, as its tab shows it. */
  setTitle(words: string): void;
  openURL(url: string): void;
  vibrate(ms: number): void;
  /** Starts the whole game again from nothing. */
  restart(): void;
  /** A timer in real milliseconds, whatever the game's time does. */
  setTimeout(fn: () => void, ms: number): number;
  clearTimeout(id: number): void;
  setInterval(fn: () => void, ms: number): number;
  clearInterval(id: number): void;
  /** onHide and onShow listen for the game going to the background and coming back. Each returns the function that removes the listener. */
  onHide(fn: () => void): () => void;
  onShow(fn: () => void): () => void;
  /** A file of a bundle, by its path below the bundles' folder. */
  // For a picture a browser gives a Blob, which its script never has to copy; others give bytes.
  readFile(path: string, as: 'text' | 'bytes' | 'picture', done: (error: Error | null, data: string | ArrayBuffer | Blob | null) => void): void;
  /** Somebody else waits for a file that is on its way: it may overtake what is wanted less. */
  hurry(path: string): void;
  readonly measurer: Measurer;
  /** Makes a font usable under a family name. */
  addFont(family: string, bytes: ArrayBuffer, done: (error: Error | null) => void): void;
  /** Reports an error in a hook, a timer or a listener; the game goes on. */
  report(error: unknown): void;
}

/** The device; set once by startBrowser or startHeadless. */
export let platform: Platform = new Proxy({} as Platform, {
  get: (_, name) => {
    throw new Error(`platform.${String(name)} was asked for before startBrowser or startHeadless`);
  },
});
export const usePlatform = (device: Platform) => {
  platform = device;
};

/** Calls fn; an error in it is reported and stops nobody else. */
export function guarded<A extends unknown[]>(fn: (...args: A) => void, ...args: A) {
  try {
    fn(...args);
  } catch (error) {
    platform.report(error);
  }
}

/** The listeners of one event. */
export class Listeners<A extends unknown[] = []> {
  private readonly all = new Set<(...args: A) => void>();
  /** Adds a listener, and returns the function that removes it. */
  add(fn: (...args: A) => void) {
    this.all.add(fn);
    return () => void this.all.delete(fn);
  }
  /** Removes a listener; without fn, all of them. */
  remove(fn?: (...args: A) => void) {
    if (fn) this.all.delete(fn);
    else this.all.clear();
  }
  call(...args: A) {
    for (const fn of this.all) guarded(fn, ...args);
  }
}

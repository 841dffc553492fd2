// The start of the game: finds every component, handler and feature below this folder, and runs the first scene.
import { assets, Component, instantiate, platform, registerComponent, scene, texts } from './engine';
import { textOf } from './foundation/clientdb';
import { handler, registerHandler } from './net/csdefmanager';

/** Milliseconds before the first scene is asked for again. */
const RETRY_MS = 3000;

interface Feature {
  /** Plugs the feature in, before the game starts. */
  install?(): void;
  /** Features with a smaller number come first. Default: 0. */
  order?: number;
}
type Exports = Record<string, unknown>;

const files = import.meta.glob<Exports>(['./*/**/*.ts', '!./**/*.test.ts', '!./**/*.prefab.ts', '!./rules/**'], { eager: true });

const isA = <T>(value: unknown, base: abstract new () => T): value is new () => T => typeof value === 'function' && value.prototype instanceof base;

/** The exported subclasses of base. Classes are looked up by name alone, so two of the same name would replace each other. */
function classesOf<T>(base: abstract new () => T): [name: string, type: new () => T][] {
  const found = new Map<string, { type: new () => T; file: string }>();
  for (const [file, exports] of Object.entries(files)) {
    for (const [name, type] of Object.entries(exports)) {
      if (!isA(type, base)) continue;
      const other = found.get(name);
      if (other && other.type !== type) throw new Error(`src${other.file.slice(1)} and src${file.slice(1)} both have a class ${name}`);
      found.set(name, { type, file });
    }
  }
  return [...found].map(([name, { type }]) => [name, type]);
}

/** Registers every component and handler class, and runs each feature's install(). */
export function installFeatures(): void {
  for (const [name, type] of classesOf(Component)) registerComponent(name, type);
  for (const [name, type] of classesOf(handler)) registerHandler(name, type);
  const features = Object.entries(files).filter(([file]) => file.endsWith('/index.ts')) as [string, Feature][];
  for (const [, feature] of features.sort(([, a], [, b]) => (a.order ?? 0) - (b.order ?? 0))) feature.install?.();
}

const FIRST = 'scene/logoscene';

/** Runs the game; the engine must have been started. begun: called when the first scene stands. */
export function start(begun?: () => void): void {
  installFeatures();
  texts.find = textOf;
  runFirst(begun);
}

/** Runs the first scene as soon as it has arrived, however many tries that takes. Meanwhile the page's own lantern burns. */
function runFirst(begun?: () => void): void {
  // the logo scene will ask for these; meanwhile the line has nothing else to do
  for (const name of ['login', 'res']) assets.expectBundle(name);
  assets.loadBundle('script', () => {
    // the logo scene needs only a few words, so it has a small font of its own
    let left = 2;
    const show = () => {
      if (--left) return;
      assets.load('Prefab', FIRST, (_error, prefab) => {
        if (!prefab) return void platform.setTimeout(() => runFirst(begun), RETRY_MS);
        scene.run(instantiate(prefab));
        begun?.();
      });
    };
    assets.load('Font', 'font/first', show);
    assets.load('Prefab', FIRST, show);
  });
}

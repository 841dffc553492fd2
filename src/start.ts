// The start of the game: plugs in what leads to the main scene, and runs the first scene. The other features come later (features.ts).
import { assets, instantiate, platform, scene, texts } from './engine';
import { textOf } from './foundation/clientdb';
import { type Files, install } from './install';

/** Milliseconds before the first scene is asked for again. */
const RETRY_MS = 3000;

const files: Files = import.meta.glob(['./foundation/**/*.ts', './login/**/*.ts', './net/**/*.ts', './widgets/**/*.ts', '!./**/*.{prefab,test}.ts'], {
  eager: true,
});

export const installLogin = (): void => install(files);

const FIRST = 'scene/logoscene';

/** Runs the game; the engine must have been started. begun: called when the first scene stands. */
export function start(begun?: () => void): void {
  installLogin();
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

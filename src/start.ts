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

/** Hears whether the first scene stands: false each time that it didn't come, true at last. */
type Tell = (hasBegun: boolean) => void;

/** Runs the game; the engine must have been started. */
export function start(tell?: Tell): void {
  installLogin();
  texts.find = textOf;
  runFirst(tell);
}

/** Runs the first scene as soon as it has arrived, however many tries that takes. */
function runFirst(tell?: Tell): void {
  // the logo scene will ask for these; meanwhile the line has nothing else to do
  for (const name of ['login', 'res']) assets.expectBundle(name);
  assets.loadBundle('script', () => {
    // the logo scene needs only a few words, so it has a small font of its own
    let left = 2;
    const show = () => {
      if (--left) return;
      assets.load('Prefab', FIRST, (_error, prefab) => {
        if (prefab) scene.run(instantiate(prefab));
        else platform.setTimeout(() => runFirst(tell), RETRY_MS);
        tell?.(!!prefab);
      });
    };
    assets.load('Font', 'font/first', show);
    assets.load('Prefab', FIRST, show);
  });
}

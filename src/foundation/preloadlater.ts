// Fetches ahead for the screens that may come next, without holding up the one that is opening.
import { clock, platform } from '../engine';
import { type AssetType, resmanager } from './resmanager';

/** Seconds until the first fetch, and between two: layouts bring megabytes of pictures, which would compete with the open screen's own. */
const FIRST = 1;
const APART = 0.2;

/** Preloads assets one after the other, once the screen stands. Without a browser nothing competes, and they are fetched at once. */
export function preloadLater(kind: AssetType, paths: readonly string[]): void {
  paths.forEach((path, i) => {
    const preload = () => resmanager.instance.preloadResource(kind, path);
    if (platform.hasScreen) clock.scheduleOnce(preload, FIRST + APART * i);
    else preload();
  });
}

// Fetches ahead for the screens that may come next, without holding up the one that is opening.
import { clock, platform } from '../engine';
import { type AssetType, resmanager } from './resmanager';

/** Seconds from the opening of a screen to the next fetch, and between two fetches: layouts bring megabytes of pictures. */
const FIRST = 1;
const APART = 0.2;

/** The assets still to be fetched, by path. */
let waiting = new Map<string, AssetType>();
let isFetching = false;

/**
 * Preloads assets one after the other, once the screen stands. Those of the screen that opened last come first.
 * Without a browser nothing competes, and all are fetched at once.
 */
export function preloadLater(kind: AssetType, paths: readonly string[]): void {
  if (!platform.hasScreen) {
    for (const path of paths) resmanager.instance.preloadResource(kind, path);
    return;
  }
  waiting = new Map([...paths.map((path): [string, AssetType] => [path, kind]), ...waiting]);
  clock.unschedule(fetchNext);
  clock.scheduleOnce(fetchNext, FIRST);
}

function fetchNext(): void {
  const [next] = waiting;
  if (!next || isFetching) return;
  const [path, kind] = next;
  waiting.delete(path);
  isFetching = true;
  resmanager.instance.preloadResource(kind, path, () => {
    isFetching = false;
    clock.scheduleOnce(fetchNext, APART);
  });
}

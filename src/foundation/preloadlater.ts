// Fetches what nobody waits for yet, as the next screens' layouts and the music, without holding up what somebody does wait for.
import { assets, clock, platform } from '../engine';
import { type AssetType, resmanager } from './resmanager';

/** Seconds from the opening of a screen to the next fetch, and between two fetches: layouts bring megabytes of pictures. */
const FIRST = 1;
const APART = 0.2;

/** What is still to be fetched, by path. */
let waiting = new Map<string, { kind: AssetType; done?: () => void }>();
let isFetching = false;

/**
 * Preloads assets one after the other, once the screen stands and has all that it shows. Those that were asked for last come first.
 * done: called after each. Without a browser nothing competes, and all are fetched at once.
 */
export function preloadLater(kind: AssetType, paths: readonly string[], done?: () => void): void {
  if (!platform.hasScreen) {
    for (const path of paths) resmanager.instance.preloadResource(kind, path, done);
    return;
  }
  waiting = new Map([...paths.map(path => [path, { kind, done }] as const), ...waiting]);
  clock.unschedule(fetchNext);
  clock.scheduleOnce(fetchNext, FIRST);
}

function fetchNext(): void {
  const [next] = waiting;
  if (!next || isFetching) return;
  if (assets.isLoading) {
    clock.scheduleOnce(fetchNext, FIRST);
    return;
  }
  const [path, { kind, done }] = next;
  waiting.delete(path);
  isFetching = true;
  resmanager.instance.preloadResource(kind, path, () => {
    isFetching = false;
    clock.scheduleOnce(fetchNext, APART);
    done?.();
  });
}

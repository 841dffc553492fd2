// Fetches what nobody waits for yet, as the next screens' layouts and the music, without holding up what somebody does wait for.
import { assets, clock, platform, turns } from '../engine';
import { type AssetType, resmanager } from './resmanager';

/** Seconds from the opening of a screen to the next fetch, and between two fetches: layouts bring megabytes of pictures. */
const FIRST = 1;
const APART = 0.2;

/** Fetches something, and tells when it has come. */
type Fetch = (arrived: () => void) => void;
/** What is still to be fetched, by path or name. */
let waiting = new Map<string, Fetch>();
let isFetching = false;

/** Fetches these one after the other, once the screen stands and has all that it shows. Those that were asked for last come first. */
export function fetchLater(fetches: readonly (readonly [name: string, fetch: Fetch])[]): void {
  waiting = new Map([...fetches, ...waiting]);
  clock.unschedule(fetchNext);
  clock.scheduleOnce(fetchNext, FIRST);
}

/** Preloads assets with fetchLater. done: called after each. Without a browser nothing competes, and all are fetched at once. */
export function preloadLater(kind: AssetType, paths: readonly string[], done?: () => void): void {
  const preload = (path: string, arrived?: () => void) =>
    resmanager.instance.preloadResource(kind, path, () => {
      arrived?.();
      done?.();
    });
  if (platform.hasScreen) fetchLater(paths.map(path => [path, arrived => preload(path, arrived)]));
  else for (const path of paths) preload(path);
}

function fetchNext(): void {
  const [next] = waiting;
  if (!next || isFetching) return;
  if (assets.isLoading) {
    clock.scheduleOnce(fetchNext, FIRST);
    return;
  }
  const [name, fetch] = next;
  waiting.delete(name);
  isFetching = true;
  turns.later(() =>
    fetch(() => {
      isFetching = false;
      clock.scheduleOnce(fetchNext, APART);
    }),
  );
}

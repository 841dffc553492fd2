// The device under the stand-in app, and how the app finds the game's files on it.
import { type AppFiles, type Bytes, SEARCH_PATHS } from '../../src/engine/appfiles';
import type { Storage } from '../../src/engine/platform';

/** Where the files lie that the app came with. */
export const PACKAGE = '/package/';

/** A disk that outlives the app, and a network. */
export interface Phone extends Pick<AppFiles, 'list' | 'write' | 'remove' | 'download' | 'sha256'> {
  /** Reads the first of these files that exists. */
  read(files: readonly string[], done: (bytes: Bytes | null) => void): void;
}

/** The search paths of the last finished update. */
export function storedPaths(storage: Storage): string[] {
  try {
    return JSON.parse(storage.get(SEARCH_PATHS) ?? '[]').map(String);
  } catch {
    return [];
  }
}

/** Where a file of the game may lie, in the order in which the app looks. */
export const placesOf = (path: string, searchPaths: readonly string[]): string[] => [...searchPaths, PACKAGE].map(folder => folder + path);

/** What the app offers the game at its launch. */
export function appFiles({ read, list, write, remove, download, sha256 }: Phone, storage: Storage): AppFiles {
  const files: AppFiles = {
    writablePath: '/documents/',
    searchPaths: storedPaths(storage),
    find: (path, done) => read(placesOf(path, files.searchPaths), done),
    list,
    write,
    remove,
    download,
    sha256,
  };
  return files;
}

// The files of an app that the game runs in: those it came with, and a folder where newer ones may be put in front of them.

export type Bytes = Uint8Array<ArrayBuffer>;

/** Storage key of the search paths, as a JSON array. The app puts them in force at its launch, before it loads any script. */
export const SEARCH_PATHS = 'HotUpdateSearchPaths';

/** Access to an app's files. Every call is answered later, exactly once. */
export interface AppFiles {
  /** The app's writable folder, ending in a slash; empty when it has none. */
  readonly writablePath: string;
  /** Folders, each ending in a slash, that are looked through before the app's own package. */
  searchPaths: readonly string[];
  /** A file of the game, from the first place that has it. */
  find(path: string, done: (bytes: Bytes | null) => void): void;
  /** list, write and remove take absolute paths. */
  list(folder: string, done: (files: string[]) => void): void;
  write(file: string, bytes: Bytes, done: (ok: boolean) => void): void;
  remove(files: readonly string[], done: () => void): void;
  /** Downloads a URL, bypassing caches and following no redirection. progress gets the bytes received. Returns a function that aborts it, without an answer. */
  download(url: string, progress: (bytes: number) => void, done: (bytes: Bytes | null) => void): () => void;
  /** The SHA-256 digest, in lower-case hexadecimal digits. */
  sha256(bytes: Bytes, done: (digest: string) => void): void;
}

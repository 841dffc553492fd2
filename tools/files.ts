// File helpers: finding sources, atomic writes, sweeping old files.
import { existsSync, readdirSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join, sep } from 'node:path';
import { threadId } from 'node:worker_threads';
import { patiently } from '../server/core/patience.mjs';

/** All files below a folder whose names end so, sorted, with slashes on every system; none when there is no such folder. */
export function filesBelow(folder: string, ending = ''): string[] {
  if (!existsSync(folder)) return [];
  const found = readdirSync(folder, { recursive: true, withFileTypes: true });
  return found
    .filter(entry => entry.isFile() && entry.name.endsWith(ending))
    .map(entry => join(entry.parentPath, entry.name).replaceAll(sep, '/'))
    .sort();
}

/** Writes a file atomically: a process that is stopped, a full disk or a power cut leaves no partial file. */
export function writeWhole(file: string, data: string | Uint8Array) {
  const part = `${file}.${process.pid}.${threadId}`;
  writeFileSync(part, data, { flush: true });
  patiently(() => renameSync(part, file));
}

/** What is read from a file; undefined when it is missing or damaged, so that it is made again. */
export function ifSound<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    return undefined;
  }
}

const MINUTE = 60_000;

/** Removes files that have been unwanted for a while. Not at once: an open page or a running test may still ask for them. */
export function sweep(folder: string, wanted: ReadonlySet<string>) {
  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    const { mtimeMs, ctimeMs } = statSync(file);
    // an unwanted file gets the mtime 0; its ctime then tells since when it is unwanted
    if (wanted.has(name)) {
      if (!mtimeMs) keep(file);
    } else if (mtimeMs) utimesSync(file, 0, 0);
    else if (Date.now() - ctimeMs > 10 * MINUTE) rmSync(file, { recursive: true });
  }
}

/** Touches a file, so that `sweep` keeps it for another while. */
export const keep = (file: string) => utimesSync(file, new Date(), new Date());

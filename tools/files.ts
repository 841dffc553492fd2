// Finding source files.
import { existsSync, mkdirSync, readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** All files below a folder whose names end so, sorted; none when there is no such folder. */
export function filesBelow(folder: string, ending = ''): string[] {
  if (!existsSync(folder)) return [];
  const found = readdirSync(folder, { recursive: true, withFileTypes: true });
  return found
    .filter(entry => entry.isFile() && entry.name.endsWith(ending))
    .map(entry => join(entry.parentPath, entry.name))
    .sort();
}

const MINUTE = 60_000;

/** Removes files that are no longer wanted, a while after they were made: an open page may still ask for them. */
export function sweep(folder: string, wanted: ReadonlySet<string>) {
  for (const name of readdirSync(folder)) {
    const file = join(folder, name);
    if (!wanted.has(name) && Date.now() - statSync(file).mtimeMs > 10 * MINUTE) rmSync(file, { recursive: true });
  }
}

/** Runs something that no other process of this project may do at the same time. */
export async function alone<T>(lock: string, run: () => Promise<T>): Promise<T> {
  const isFree = () => {
    try {
      mkdirSync(lock);
      return true;
    } catch {
      // whoever took it may have been stopped
      if (existsSync(lock) && Date.now() - statSync(lock).mtimeMs > 3 * MINUTE) rmSync(lock, { recursive: true, force: true });
      return false;
    }
  };
  while (!isFree()) await new Promise(done => setTimeout(done, 100));
  try {
    return await run();
  } finally {
    rmSync(lock, { recursive: true, force: true });
  }
}

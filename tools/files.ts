// Finding source files.
import { existsSync, readdirSync } from 'node:fs';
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

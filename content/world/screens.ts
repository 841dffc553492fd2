// Which screens this game has. Ways, tasks and lamps that lead to one still to come stay out of the tables until its layout is there.
import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { systemtable } from '../../src/main/system/systemtable';

const layouts = new Set(readdirSync('src', { recursive: true, encoding: 'utf8' }).map(file => basename(file)));

export function isBuilt(system: number): boolean {
  const layout = systemtable[system]?.rootPrefab;
  return !layout || layouts.has(`${basename(layout)}.prefab.ts`);
}

/** All that have one. What the asset build keeps of tables holds only as long as these stay the same. */
export const built = Object.keys(systemtable).map(Number).filter(isBuilt);

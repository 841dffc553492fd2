// Where things lie.
import { join, resolve } from 'node:path';

export const ROOT = resolve(import.meta.dirname, '../..');
/** Survives a new build, not a new installation. */
export const CACHE = join(ROOT, 'node_modules/.cache/build');
export const DIST = join(ROOT, 'dist');
/** What the client loads by path. */
export const BUNDLES = join(DIST, 'bundles');

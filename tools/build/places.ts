// Where things lie.
import { join, relative, resolve, sep } from 'node:path';

export const ROOT = resolve(import.meta.dirname, '../..');
/** Survives a new build, not a new installation. */
export const CACHE = join(ROOT, 'node_modules/.cache/build');
export const DIST = join(ROOT, 'dist');
/** What the client loads by path. */
export const BUNDLES = join(DIST, 'bundles');

/** How the build names a source file: src/start.ts. */
export const fromRoot = (file: string) => relative(ROOT, file).replaceAll(sep, '/');

// The folders of the project and of its build.
import { join, relative, resolve, sep } from 'node:path';

export const ROOT = resolve(import.meta.dirname, '../..');
/** The build's cache. It outlives updates, but not `node_modules`. */
export const CACHE = join(ROOT, 'node_modules/.cache/build');
export const DIST = join(ROOT, 'dist');
/** The bundles of assets that the client loads by path. */
export const BUNDLES = join(DIST, 'bundles');

/** How the build names a source file: src/start.ts. */
export const fromRoot = (file: string) => relative(ROOT, file).replaceAll(sep, '/');

// All typed data that the asset build reads, by file.
import type { Module, Table } from '../../content/schema';
import type { Prefab } from '../../src/engine/layout';

/** Comes with the layouts, so that a change to it makes them anew, also under npm run dev. */
export { compile } from '../../src/engine/compile';
export const tables = import.meta.glob<Table>('/content/tables/**/*.ts', { eager: true, import: 'default' });
export const texts = import.meta.glob<object>('/content/texts/**/*.ts', { eager: true, import: 'default' });
export const protocol = import.meta.glob<Module>('/content/protocol/*.ts', { eager: true, import: 'default' });
/** A file gives one layout, or a list of those that are made alike. */
export const layouts: Record<string, Prefab> = Object.fromEntries(
  Object.entries(import.meta.glob<Prefab | Prefab[]>('/src/**/*.prefab.ts', { eager: true, import: 'default' })).flatMap(([file, made]) =>
    Array.isArray(made) ? made.map(layout => [`${file} (${layout.path})`, layout]) : [[file, made]],
  ),
);

// All typed data that the asset build reads, by file.
import type { Module, Table, Text } from '../../content/schema';
import type { Prefab } from '../../src/engine/layout';

export const tables = import.meta.glob<Table>('/content/tables/**/*.ts', { eager: true, import: 'default' });
export const texts = import.meta.glob<Record<number, Text>>('/content/texts/**/*.ts', { eager: true, import: 'default' });
export const protocol = import.meta.glob<Module>('/content/protocol/*.ts', { eager: true, import: 'default' });
export const layouts = import.meta.glob<Prefab>('/src/**/*.prefab.ts', { eager: true, import: 'default' });
export { built as screens } from '../../content/world/screens';

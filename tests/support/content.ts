// All tables and all texts, for checks that find by themselves what the game has.
import { join } from 'node:path';
import { type Table, type Text, textId } from '../../content/schema';
import { ROOT } from '../../tools/build/places';
import { importModule } from '../../tools/build/sources';
import { filesBelow } from '../../tools/files';

/** A file that can't be loaded is left out: the build names it. */
async function defaultsIn<T>(folder: string): Promise<T[]> {
  const files = filesBelow(join(ROOT, folder), '.ts').filter(file => !file.endsWith('.test.ts'));
  const loaded = await Promise.allSettled(files.map(file => importModule<{ default?: T }>(file)));
  return loaded.flatMap(file => (file.status === 'fulfilled' && file.value.default ? [file.value.default] : []));
}

export const allTables = () => defaultsIn<Table>('content/tables');

export async function allTextIds(): Promise<Set<number>> {
  const ids = new Set((await defaultsIn<object>('content/texts')).flatMap(texts => Object.keys(texts).map(Number)));
  for (const { columns, rows } of await allTables()) {
    for (const [column, type] of Object.entries(columns)) {
      if (type !== 'text' && type !== 'textarray') continue;
      for (const row of rows) for (const text of (type === 'text' ? [row[column]] : (row[column] ?? [])) as Text[]) if (text) ids.add(textId(text));
    }
  }
  return ids;
}

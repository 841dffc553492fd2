// All tables, layouts and texts, for checks that find by themselves what the game has.
import { eachText, type Table, type Text, textId } from '../../content/schema';
import type * as Data from '../../tools/build/entry.data';
import { bundleModule, importModule } from '../../tools/build/sources';

const data = async () => importModule<typeof Data>(await bundleModule('tools/build/entry.data.ts'));
/** The exports of these files, without those of broken ones, which are undefined. */
const inFiles = <T>(files: Record<string, T>): T[] => Object.values(files).filter(Boolean);

export const allTables = async (): Promise<Table[]> => inFiles((await data()).tables);
export const allLayouts = async (): Promise<string[]> => inFiles((await data()).layouts).map(layout => layout.path);

export const interfaceTexts = async () => inFiles((await data()).texts).flatMap(texts => eachText(texts));

export async function allTextIds(): Promise<Set<number>> {
  const ids = new Set((await interfaceTexts()).map(({ id }) => id));
  for (const { columns, rows } of await allTables()) {
    for (const [column, type] of Object.entries(columns)) {
      if (type !== 'text' && type !== 'textarray') continue;
      for (const row of rows) for (const text of (type === 'text' ? [row[column]] : (row[column] ?? [])) as Text[]) if (text) ids.add(textId(text));
    }
  }
  return ids;
}

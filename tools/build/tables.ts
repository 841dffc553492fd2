// Turns a typed table into the asset that the game reads: a row of types, a row of names, then the rows.
import type { ColumnType, Table, Text } from '../../content/schema';
import type { Words } from './words';

const EMPTY: Record<ColumnType, unknown> = {
  int: 0,
  number: 0,
  bool: false,
  string: '',
  text: '',
  intarray: [],
  numberarray: [],
  stringarray: [],
  textarray: [],
};
const ASSET_TYPE: Partial<Record<ColumnType, string>> = { text: 'string', textarray: 'stringarray' };

/** The number in a cell, parsed as the game does when it decides whether the cell may be a text id. */
const asNumber = (cell: string) => (/^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(cell) ? Number(cell) : 0);

export function tableAsset(table: Table, words: Words): unknown[][] {
  const columns = Object.entries(table.columns);
  const cell = (type: ColumnType, value: unknown, where: string) => {
    if (value === undefined) return EMPTY[type];
    if (type === 'text') return words.take(value as Text, where);
    if (type === 'textarray') return (value as Text[]).map(text => words.take(text, where));
    return value;
  };
  return [
    columns.map(([, type]) => ASSET_TYPE[type] ?? type),
    columns.map(([name]) => name),
    ...table.rows.map((row, at) => columns.map(([name, type]) => cell(type, row[name], `table ${table.name}, row ${at}, ${name}`))),
  ];
}

/** Reports cells with a number that is also a text id: the game would show the text in its place. */
export function checkPlainNumbers(tables: readonly Table[], words: Words, problems: string[]) {
  for (const { name, columns, rows } of tables) {
    for (const [column, type] of Object.entries(columns)) {
      if (type !== 'string' && type !== 'stringarray') continue;
      rows.forEach((row, at) => {
        for (const cell of [row[column] ?? []].flat() as string[]) {
          if (words.has(asNumber(cell))) problems.push(`table ${name}, row ${at}, ${column}: the number ${cell} is also the id of a text`);
        }
      });
    }
  }
}

// Makes a configuration table of its file, which holds a row of types, a row of names, and then the data.
export type Key = number | string;
type Cells = Record<string, unknown>;
/** Rows by key. Whole-number keys are visited in rising order. */
export type configtable = Record<Key, Cells>;

/** A table that is made when it is first read: most belong to screens that are opened later, or never. */
export type LaterTable<T = unknown> = () => T;
export function later<T>(make: () => T): LaterTable<T> {
  let unread: (() => T) | null = make;
  let table: T;
  return () => {
    if (unread) table = unread();
    unread = null; // what the table was made of may go
    return table;
  };
}

/** Does a text hold a number other than 0, and nothing else? */
export const holdsNumber = (text: unknown): boolean => /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(String(text)) && Number(text) !== 0;

/** key: the column whose values the rows stand under, if it isn't the first. textOf: gives the text of an id; without it text columns keep what they hold. */
export function readSheet(sheet: unknown[][], key?: string, textOf?: (id: string) => string): configtable {
  const [types = [], names = [], ...rows] = sheet as [string[], string[], ...unknown[][]];
  const keyName = key || ['id', 'ID', 'Id'].find(id => id === names[0]);
  const keyAt = keyName ? names.indexOf(keyName) : -1;
  const replaced = (cell: unknown) => (holdsNumber(cell) && textOf!(cell as string)) || cell;
  const readers: Record<string, (cell: unknown) => unknown> = {
    string: replaced,
    stringarray: cell => (Array.isArray(cell) ? cell.map(replaced) : cell),
  };
  const isPlain = (i: number) => !textOf || (keyName ? i === keyAt || i === 0 : i === 1);
  const columns = names.map((name, i) => ({ name, read: isPlain(i) ? undefined : readers[types[i]!] }));
  // Each row begins as a copy of one with all columns. Rows that grow column by column take twice the memory, and are copied ten times as slowly.
  const blank: Cells = Object.fromEntries(names.map(name => [name, undefined]));
  const table: configtable = {};
  rows.forEach((cells, position) => {
    const row = { ...blank };
    columns.forEach(({ name, read }, i) => {
      row[name] = read ? read(cells[i]) : cells[i];
    });
    const id = keyName ? (cells[keyAt] as Key | null | undefined) : position;
    if (id !== null && id !== undefined) table[id] = row;
  });
  return table;
}

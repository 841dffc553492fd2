// The game's tables as the server reads them: rows by key, with every cell there. A text stands as [Chinese, English].
import type { Columns, ColumnType, RowSource, Table } from '../../content/schema';

export { setting } from '../../content/tables/control';

/** A row with the cells that its source left out: 0, false, '' or []. */
export type FullRow<C extends Columns> = { readonly [K in keyof C]-?: NonNullable<RowSource<C>[K]> };

const EMPTY: Record<ColumnType, unknown> = {
  int: 0,
  number: 0,
  bool: false,
  string: '',
  text: ['', ''],
  intarray: [],
  numberarray: [],
  stringarray: [],
  textarray: [],
};
const filled = new WeakMap<object, unknown[]>();
const indexed = new WeakMap<object, Map<unknown, unknown>>();

export function rowsOf<C extends Columns>(table: Table<C>): readonly FullRow<C>[] {
  let rows = filled.get(table) as FullRow<C>[] | undefined;
  if (!rows) {
    const empty = Object.fromEntries(Object.entries(table.columns).map(([column, type]) => [column, EMPTY[type]]));
    rows = table.rows.map(row => ({ ...empty, ...row }) as FullRow<C>);
    filled.set(table, rows);
  }
  return rows;
}

/** The row whose first column has this value. */
export function rowOf<C extends Columns>(table: Table<C>, id: number | string): FullRow<C> | undefined {
  let index = indexed.get(table) as Map<unknown, FullRow<C>> | undefined;
  if (!index) {
    const key = Object.keys(table.columns)[0];
    // Reversed, so that the first row wins where a key stands twice.
    index = new Map([...rowsOf(table)].reverse().map(row => [row[key], row]));
    indexed.set(table, index);
  }
  return index.get(id);
}

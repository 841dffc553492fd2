import { baseview } from './baseview';

export interface attrrow {
  type: number;
  cur: number;
  next: number;
}
type Values = Readonly<Record<number, number>>;

/** Base of the pages behind the tabs of a view. */
export class basepagecontent extends baseview {
  /** Called whenever the page is shown, with its tab's data. */
  // biome-ignore lint/suspicious/noExplicitAny: each page says what it takes
  updatePage(_params?: any): void {}

  getAttrList = attrRows;
}

/** Rows that compare attributes before and after, by type; extra is added to both. */
export function attrRows(cur: Values, next: Values, extra: Values = {}): attrrow[] {
  return Object.keys({ ...cur, ...next })
    .map(Number)
    .sort((a, b) => a - b)
    .map(type => {
      const more = extra[type] ?? 0;
      return { type, cur: (cur[type] ?? 0) + more, next: (next[type] ?? cur[type] ?? 0) + more };
    });
}

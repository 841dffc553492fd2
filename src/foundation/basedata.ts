/** What an item icon needs of the record that it shows. */
export interface iconrecord {
  /** The record's table row: ID or id, name, quality and code1, code or icon. */
  // biome-ignore lint/suspicious/noExplicitAny: rows differ by the kind of object
  getBase(): any;
  getCount?(): number;
  setCount?(count: number): void;
  getQuality?(): number;
  getLevel?(): number;
  getAdvance?(): number;
  getStarLevel?(): number;
  getEnhance?(): number;
  owner?: unknown;
  level?: number;
  _isFragment?: boolean;
}

/** Base of the records of single objects: a table row together with what the server says of the object. */
export class basedata {
  // biome-ignore lint/suspicious/noExplicitAny: each kind of record keeps the server's values in their own form
  protected _myData: any = { id: 0, typeID: 0, count: 0 };

  // biome-ignore lint/suspicious/noExplicitAny: each kind of record answers its own row
  getBase(): any {
    return undefined;
  }

  setCount(count: number): void {
    this._myData.count = count;
  }

  getCount(): number {
    return this._myData.count;
  }

  // biome-ignore lint/suspicious/noExplicitAny: as _myData
  getData(): any {
    return undefined;
  }
}

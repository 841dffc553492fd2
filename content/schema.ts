// The forms in which the game's data is written: tables, texts and protocol. The asset build and the compiler read both.

/** A text in simplified Chinese and English; traditional Chinese is derived by the build. */
export type Text = readonly [zh: string, en: string];

// ---- tables ----

interface Cells {
  int: number;
  number: number;
  bool: boolean;
  string: string;
  text: Text;
  intarray: readonly number[];
  numberarray: readonly number[];
  stringarray: readonly string[];
  textarray: readonly Text[];
}
export type ColumnType = keyof Cells;
export type Columns = Readonly<Record<string, ColumnType>>;

/** A row as it is written; a cell left out is 0, false, empty. */
export type RowSource<C extends Columns> = { readonly [K in keyof C]?: Cells[C[K]] };

export interface Table<C extends Columns = Columns> {
  readonly name: string;
  readonly columns: C;
  readonly rows: readonly RowSource<C>[];
}

/** Declares a table: its columns once, in order, then its rows. The first column is the key when it is called id, ID or Id. */
export const table = <const C extends Columns>(name: string, columns: C, rows: readonly RowSource<C>[]): Table<C> => ({ name, columns, rows });

/** Every table file adds itself here: declare module '../schema' { interface Tables { pet: typeof pet } } */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Tables {}

interface Read {
  int: number;
  number: number;
  bool: boolean;
  string: string;
  text: string;
  intarray: number[];
  numberarray: number[];
  stringarray: string[];
  textarray: string[];
}
/** A row as the game reads it: texts are already those of the player's language. */
export type Row<T extends keyof Tables> = Tables[T] extends Table<infer C> ? { -readonly [K in keyof C]: Read[C[K]] } : never;

// ---- interface texts ----

/** A text that code and layouts name: its fixed id, six digits, and its words. */
type NamedText = readonly [id: number, zh: string, en: string];
/** Texts among which code chooses by a number: quality: { 1: […], 2: […] } are text(`quality${n}`). */
type Numbered = Readonly<Record<number, NamedText>>;
/** What a file of texts may hold. A text that only data names stands under its bare id: 203001: ['…', '…']. */
type TextFile<T> = { readonly [K in keyof T]: K extends number ? Text : NamedText | Numbered };

/** Declares interface texts: content/texts/NAME.ts exports texts({ enterName: [100001, '请输入名称', 'Enter a name'] }). */
export const texts = <const T extends TextFile<T>>(rows: T): T => rows;

/** Every file of texts adds itself here: declare module '../schema' { interface Texts { social: typeof social } } */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Texts {}

type NamesIn<T> = { [K in keyof T]: K extends string ? (T[K] extends NamedText ? K : `${K}${number}`) : never }[keyof T];
/** The names of all interface texts. */
export type TextName = { [F in keyof Texts]: NamesIn<Texts[F]> }[keyof Texts];

/** The texts of a file one after the other. */
export function eachText(rows: object): { id: number; text: Text; name?: string }[] {
  return Object.entries(rows as Record<string, Text | NamedText | Numbered>).flatMap(([key, row]) => {
    if (!Array.isArray(row)) return Object.entries(row as Numbered).map(([n, [id, zh, en]]) => ({ id, text: [zh, en] as const, name: key + n }));
    return row.length === 2 ? { id: Number(key), text: row as unknown as Text } : { id: row[0], text: [row[1], row[2]] as const, name: key };
  });
}

/**
 * The id that the build gives to a text of a table: nine digits, the same wherever the same text stands.
 * The client reads texts by id, so the server sends String(textId(row.name)) where a player shall read the row's name.
 */
export function textId([zh, en]: Text): number {
  let hash = 0x811c9dc5;
  for (const letter of `${zh}\n${en}`) hash = Math.imul(hash ^ letter.codePointAt(0)!, 0x01000193) >>> 0;
  return 100_000_000 + (hash % 900_000_000);
}

// ---- protocol ----

export interface Field<N extends string = string, T = unknown> {
  readonly name: N;
  readonly type: 'int' | 'string' | 'bool' | 'array' | 'json' | 'data';
  readonly bits: number;
  /** An int that may be below 0; the server refuses others. */
  readonly signed?: boolean;
  readonly value?: T;
}
export type Message = readonly Field[];

export const int = <N extends string>(name: N, bits = 32): Field<N, number> => ({ name, type: 'int', bits });
export const signed = <N extends string>(name: N, bits = 32): Field<N, number> => ({ name, type: 'int', bits, signed: true });
export const string = <N extends string>(name: N, bits = 128): Field<N, string> => ({ name, type: 'string', bits });
export const bool = <N extends string>(name: N): Field<N, boolean> => ({ name, type: 'bool', bits: 0 });
export const array = <T, N extends string = string>(name: N): Field<N, readonly T[]> & { type: 'array' } => ({ name, type: 'array', bits: 0 });
export const json = <T, N extends string = string>(name: N): Field<N, T> & { type: 'json' } => ({ name, type: 'json', bits: 0 });
/** The usual reply: one field called data. */
export const data = <T>(): readonly [Field<'data', T>] => [{ name: 'data', type: 'json', bits: 0 }];

export interface Module<Q extends Record<string, Message> = Record<string, Message>, A extends Record<string, Message> = Record<string, Message>> {
  readonly number: number;
  readonly requests: Q;
  readonly replies: A;
}
/** A server module: its number and its messages in wire order. Numbers and order are fixed for good: add at the end only. */
export const module = <const Q extends Record<string, Message>, const A extends Record<string, Message>>(
  number: number,
  requests: Q,
  replies: A,
): Module<Q, A> => ({ number, requests, replies });

/** Every module file adds itself here: declare module '../schema' { interface Protocol { Guide: typeof Guide } } */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Protocol {}

type Values<M extends Message> = { -readonly [K in keyof M]: M[K] extends Field<string, infer T> ? T : never };
type Named<M extends Message> = { [F in M[number] as F['name']]: F extends Field<string, infer T> ? T : never };

/** Request functions of a module: Requests<'Guide'>['save'] is (id: number) => void. */
export type Requests<M extends keyof Protocol> =
  Protocol[M] extends Module<infer Q, Record<string, Message>>
    ? { [K in keyof Q]: (...values: Values<Q[K]> extends infer V extends unknown[] ? V : never) => void }
    : never;
/** What a reply carries: Reply<'Guide', 'onSetGuide'> is { data: … }. */
export type Reply<M extends keyof Protocol, K extends keyof Protocol[M]['replies']> = Protocol[M]['replies'][K] extends Message
  ? Named<Protocol[M]['replies'][K]>
  : never;
/** What a handler class of a module may answer to; class Guide extends handler implements Handles<'Guide'>. */
export type Handles<M extends keyof Protocol> = { [K in keyof Protocol[M]['replies']]?: (reply: Reply<M, K>) => void };

// Attributes as tables list them: a kind of effect (AttrIDEnum) and its amount.
import { attrdata, setTypeAttr } from './attributes';

export interface Effect {
  readonly type: number;
  readonly value: number;
}

/** The number in a column whose name is put together: cell(row, `effectType${n}`). */
export const cell = (row: object, column: string): number => Number((row as Record<string, unknown>)[column]) || 0;

/** Reads the numbered effects 1 to count, and leaves out the empty ones. */
export const effectsOf = (count: number, read: (n: number) => Effect): Effect[] =>
  Array.from({ length: count }, (_, i) => read(i + 1)).filter(({ type, value }) => type && value);

/** The effects in a row's numbered pairs of columns: effectsIn(row, 6, 'effectType', 'effectValue'). */
export const effectsIn = (row: object, count: number, type: string, value: string): Effect[] =>
  effectsOf(count, n => ({ type: cell(row, type + n), value: cell(row, value + n) }));

/** The attributes that a list of effects adds up to. */
export const attrOf = (effects: readonly Effect[]): attrdata => effects.reduce((attr, { type, value }) => setTypeAttr(attr, value, type), new attrdata());

/** Amounts by kind of effect. */
export type ByType = Record<number, number>;
/** Amounts by kind as a list of effects, the lowest kind first. */
export const listed = (values: Readonly<ByType>): Effect[] => Object.entries(values).map(([type, value]) => ({ type: Number(type), value }));

/** Numbered pairs of columns, summed by the first of each: pairsIn(row, 'costItem', 'costNum'). */
export const pairsIn = (row: object | null | undefined, key: string, amount: string): ByType =>
  sumOf(...effectsIn(row ?? {}, 6, key, amount).map(({ type, value }) => ({ [type]: value })));

/** Adds up amounts by kind of effect; goods by their ids, too. */
export function sumOf(...parts: readonly Readonly<ByType>[]): ByType {
  const sum: ByType = {};
  for (const { type, value } of parts.flatMap(listed)) sum[type] = (sum[type] ?? 0) + value;
  return sum;
}

// Attributes as tables list them: a kind of effect (AttrIDEnum) and its amount.
import { attrdata, setTypeAttr } from './attributes';

export interface Effect {
  readonly type: number;
  readonly value: number;
}

/** The number in a column whose name is put together: cell(row, `effectType${n}`). */
export const cell = (row: object, column: string): number => Number((row as Record<string, unknown>)[column]) || 0;

/** Of the numbered effects 1 to count, those that are there. */
export const effectsOf = (count: number, read: (n: number) => Effect): Effect[] =>
  Array.from({ length: count }, (_, i) => read(i + 1)).filter(({ type, value }) => type && value);

/** What they come to. */
export const attrOf = (effects: readonly Effect[]): attrdata => effects.reduce((attr, { type, value }) => setTypeAttr(attr, value, type), new attrdata());

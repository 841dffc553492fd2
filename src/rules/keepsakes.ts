// Keepsakes: what one gives its hero, and what has been paid for it.
import { attrOf, type ByType, cell, type Effect, effectsIn, effectsOf, sumOf } from './effects';
import { costsIn } from './weapons';

export interface Raised {
  grade: number;
  quality: number;
  star: number;
}
export const UNTOUCHED: Readonly<Raised> = { grade: 0, quality: 0, star: 0 };
export const isRaised = ({ grade, quality, star }: Raised): boolean => grade + quality + star > 0;

type Row = object | null | undefined;
/** The tables for one kind of hero, which client and server each read in their own way. A quality's row has the price of leaving it, the others that of reaching them. */
export interface KeepsakeRows {
  grade(grade: number): Row;
  quality(quality: number): Row;
  star(star: number): Row;
}

/** What a Keepsake's level gives; quality is the row of its quality. */
export const gradeEffects = (quality: Row, grade: number): Effect[] =>
  quality && grade ? effectsOf(6, n => ({ type: cell(quality, `effectType${n}`), value: cell(quality, `value${n}`) + grade * cell(quality, `grow${n}`) })) : [];
export const starEffects = (star: Row): Effect[] => (star ? effectsIn(star, 4, 'effectType', 'value') : []);

export const keepsakeAttr = (rows: KeepsakeRows, { grade, quality, star }: Raised) =>
  attrOf([...gradeEffects(rows.quality(quality), grade), ...starEffects(rows.star(star))]);

/** The skill that a keepsake puts in place of its hero's own, from the highest star reached that names one; 0: he keeps his own. kind: 1 the normal one, 2 the big one. */
export function keepsakeSkill(rows: KeepsakeRows, kind: number, star: number): number {
  let skill = 0;
  for (let n = 1; n <= star; n++) skill = cell(rows.star(n) ?? {}, `skill${kind}`) || skill;
  return skill;
}

/** All that a rebirth gives back. */
export function paidFor(rows: KeepsakeRows, { grade, quality, star }: Raised): ByType {
  const steps = (length: number, row: (i: number) => Row) => Array.from({ length }, (_, i) => costsIn(row(i)));
  return sumOf(...steps(grade, i => rows.grade(i + 1)), ...steps(quality, i => rows.quality(i)), ...steps(star, i => rows.star(i + 1)));
}

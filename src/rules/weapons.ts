// Fabled weapons: what one gives its hero, and what has been paid for it.
import { type ByType, cell, pairsIn, sumOf } from './effects';

export const TEMPER_LEVELS = 5;
export const WEAPON_STARS = 5;
export const LEVELS_A_BREAK = 20;
/** The number of stones of one level that merge into one of the next. */
export const STONES_A_MERGE = 3;
/** The quality of a weapon that was never tempered. */
export const WEAPON_QUALITY = 8;

export const stoneId = (type: number, level: number): number => 220000 + 100 * type + level;

export interface Grown {
  protoID: number;
  level: number;
  breakLv?: number;
  quenchLv?: number;
  starLv?: number;
  /** Kind of stone by place. */
  stone: Readonly<Record<string, number>>;
}
/** The ways of growing that have a row for each kind of weapon and level. */
export type Track = 'breakLv' | 'quenchLv' | 'starLv';
const TRACKS: readonly Track[] = ['breakLv', 'quenchLv', 'starLv'];

type Row = object | null | undefined;
/** The tables, which client and server each read in their own way. */
export interface WeaponRows {
  kind(id: number): Row;
  level(level: number): Row;
  step(track: Track, kind: number, level: number): Row;
  stone(id: number): Row;
}

export const effectsIn = (row: Row): ByType => pairsIn(row, 'effectType', 'effectValue');
export const costsIn = (row: Row): ByType => pairsIn(row, 'costItem', 'costNum');

/** What a weapon's levels add; the table holds the growth of a hundred levels. */
export const levelAttr = (kind: Row, level: number): ByType =>
  Object.fromEntries(Object.entries(pairsIn(kind, 'effectType', 'effectGrow')).map(([type, grow]) => [type, Math.ceil((grow * level) / 100)]));

export function weaponAttr(rows: WeaponRows, weapon: Grown): ByType {
  const kind = rows.kind(weapon.protoID);
  const steps = TRACKS.map(track => rows.step(track, weapon.protoID, weapon[track] ?? 0));
  return sumOf(levelAttr(kind, weapon.level), ...[kind, ...steps, ...Object.values(weapon.stone).map(id => rows.stone(id))].map(effectsIn));
}

export const levelCap = (rows: WeaponRows, { protoID, breakLv = 0 }: Grown): number => cell(rows.step('breakLv', protoID, breakLv) ?? {}, 'maxEnhanceLevel');

/** Whether anything was invested in a weapon; such a one is never used up as material. */
export const hasGrown = (weapon: Grown): boolean => weapon.level > 0 || TRACKS.some(track => weapon[track]) || Object.keys(weapon.stone).length > 0;

/** All that a reset gives back. Tempering comes back as stones, also where weapons stood in for them. */
export function refundOf(rows: WeaponRows, weapon: Grown): ByType {
  const upTo = (last = 0) => Array.from({ length: last }, (_, i) => i + 1);
  return sumOf(
    ...upTo(weapon.level).map(level => costsIn(rows.level(level))),
    ...TRACKS.flatMap(track => upTo(weapon[track]).map(level => costsIn(rows.step(track, weapon.protoID, level)))),
    ...Object.values(weapon.stone).map(id => ({ [id]: 1 })),
  );
}

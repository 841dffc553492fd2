// Secret Arts: what their attributes come to, what enhancing costs and salvage gives back.
import { constants } from './constants';
import { cell, type Effect } from './effects';

/** The types of Secret Art; a hero wears one of each. */
export const ART_TYPES = [1, 2] as const;
export const MINOR_SLOTS = ['minorAttr1', 'minorAttr2', 'minorAttr3', 'minorAttr4'] as const;
export const ATTR_SLOTS = ['mainAttr', ...MINOR_SLOTS] as const;
export const LOCKED = 1;
/** The Books: Arts that are only good for salvaging into Pages. */
export const BOOKS: readonly number[] = [constants.ARTIFACT_EXP_1, constants.ARTIFACT_EXP_2, constants.ARTIFACT_EXP_3, constants.ARTIFACT_EXP_4];

/** The effect of a row of artifacteffect on an Art of this quality and level. */
export const artEffect = (row: { effectType: number }, quality: number, level: number): Effect => ({
  type: row.effectType,
  value: cell(row, `effectNum${quality}`) + (level - 1) * cell(row, `effectGrow${quality}`),
});

/** What the level of a row of artifactlevel costs. */
export const enhanceCost = (row: object, quality: number) => ({ coins: cell(row, `useGold${quality}`), pages: cell(row, `useExp${quality}`) });

/** The Pages that salvaging an Art gives: its own, and those that went into it. */
export const salvagePages = (art: { quality: number; exp: number }, level: number, levels: readonly object[]): number =>
  levels.slice(0, level > 1 ? level : 0).reduce<number>((pages, row) => pages + cell(row, `recastExp${art.quality}`), art.exp);

/** The levels at which the minor attributes open, from their tunable. */
export const minorLevels = (tunable = ''): number[] => tunable.split(';').map(Number);

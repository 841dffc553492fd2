// Formations: what one gives every hero, and the slots in which teams carry them.
import { constants } from './constants';
import type { ByType } from './effects';
import { HUNT_TEAMS } from './hunt';

export const ELEMENTS = [1, 2, 3, 4, 5] as const;
export type Element = (typeof ELEMENTS)[number];
export const TOP_STAR = 5;

type Cells<Name extends string> = Readonly<Record<`${Name}${Element}`, number>>;
type LevelRow = Cells<'levelCostNum' | 'effectType' | 'effectValue' | 'effectTypeAll' | 'effectValueAll'>;
type StarRow = Cells<'starEffectType' | 'starEffectValue'>;

/** The rows of one formation in the tables zhenfalevel and zhenfastar. */
export interface ArrayRows {
  level(level: number): LevelRow | undefined;
  star(star: number): StarRow | undefined;
}

/** What a Formation gives: its levels and stars, and the elements already full for the next level; the others are listed with 0. */
export function arrayValues(rows: ArrayRows, { level, star, elements }: { level: number; star: number; elements?: readonly number[] }): ByType {
  const values: ByType = {};
  const add = (type: number, value: number) => {
    if (type > 0) values[type] = (values[type] ?? 0) + value;
  };
  for (const k of ELEMENTS) {
    for (let n = 1; n <= level; n++) {
      const row = rows.level(n);
      if (!row) continue;
      add(row[`effectType${k}`], row[`effectValue${k}`]);
      add(row[`effectTypeAll${k}`], row[`effectValueAll${k}`]);
    }
    const next = rows.level(level + 1);
    if (elements && next) add(next[`effectType${k}`], elements[k - 1] >= next[`levelCostNum${k}`] ? next[`effectValue${k}`] : 0);
    for (let n = 1; n <= star; n++) {
      const row = rows.star(n);
      if (row) add(row[`starEffectType${k}`], row[`starEffectValue${k}`]);
    }
  }
  return values;
}

/** The slot of the team of six. */
export const MAIN_SLOT = constants.ZHENFA_FORMATION.TYPE_1;
const FIRST_SLOTS = Object.values(constants.ZHENFA_FORMATION).sort((a, b) => a - b);

/** The slots of all teams that fight together with this slot's, in the order of the teams; none for a number that is no slot. */
export function slotsBeside(slot: number): number[] {
  const at = FIRST_SLOTS.findLastIndex(first => first <= slot);
  if (at < 0) return [];
  const first = FIRST_SLOTS[at];
  const end = FIRST_SLOTS[at + 1] ?? first + HUNT_TEAMS;
  return slot < end ? Array.from({ length: end - first }, (_, team) => first + team) : [];
}

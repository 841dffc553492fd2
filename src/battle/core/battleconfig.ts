// All that decides a battle but chance: its kind and both sides.
import type { soldiercfg } from './soldiercfg';
import { buffRefs } from './tables';

/** A buff that a Formation gives when a fight starts. */
export interface ZhenFaBuff {
  /** Side and targets, as the owner of the Formation sees them. */
  readonly findSide: number;
  readonly findType: number;
  readonly findCount: number;
  readonly buffID: number;
  readonly buffLevel: number;
}

const OPPOSING = 2;
/** The battle buffs of a Formation, from its row of zhenfa. Stars count from 0, the columns from 1. */
export const arrayBuffs = (row: object, star = 0): ZhenFaBuff[] =>
  [1, 2, 3].map(k => {
    const cells = row as Readonly<Record<string, number | string>>;
    const [[buffID, buffLevel]] = buffRefs(cells[`buffid${k}${star + 1}`]);
    const findSide = cells[`effectObject${k}`] === OPPOSING ? -1 : 1;
    return { findSide, findType: Number(cells[`effectTragetType${k}`]), findCount: Number(cells[`effectTragetCount${k}`]), buffID, buffLevel };
  });

/** One team; places may be missing. */
export type Team = readonly (soldiercfg | undefined | null)[];

export interface battleconfig {
  readonly battleType: number;
  /** Teams by big round. */
  readonly ourFightList: readonly Team[];
  readonly enemyFightList: readonly Team[];
  /** The Formations' buffs, by side (0 ours, 1 the enemy's) and big round. */
  readonly battleZhenFaBuffList?: readonly (readonly (readonly ZhenFaBuff[] | undefined)[] | undefined)[];
  /** The Formations themselves, by side and big round. */
  readonly battleZhenFaDB?: readonly (readonly ({ arrayID: number } | undefined)[] | undefined)[];
  /** Number of the stage or floor, for the screen. */
  readonly stageNum?: number;
}

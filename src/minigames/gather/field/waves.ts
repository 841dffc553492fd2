// The waves of monsters that a map sends.
import type { Point } from '../geometry';

/** An ordinary wave; a tide, which is announced; a boss, who also holds the clock. */
export const MonsterType = { 普通: 0, 怪物潮: 1, boss: 2 } as const;
/** How a wave's monsters walk: they follow the nearest hero, or run straight on. */
export const AIType = { 追随角色: 0, 定向移动: 1 } as const;

/** One wave. Times are milliseconds of the run's clock. */
export interface MonsterData {
  /** Row of table gathermonster. */
  id: number;
  /** The camera's zoom from the wave's start on, 0.5 to 1. */
  mapScale: number;
  time_s: number;
  time_e: number;
  /** How many monsters come in each interval; for a boss, or without an interval, in all. */
  count: number;
  time_interval: number;
  /** How many monsters set out together. */
  atkCount: number;
  /** 1 to 3: only monsters of one layer push each other. */
  group: number;
  monsterType: number;
  aiType: number;
  /** How far monsters go that run straight on. */
  maxDis: number;
  /** The distance that following monsters keep from the hero. */
  keepDis: number;
  /** The wave makes for where the hero will be after so many seconds, if he walks on as he does. */
  lead: number;
  /** Where the monsters appear, one after the other, relative to the hero. */
  node_pos: readonly Point[];
}

const USUAL = { mapScale: 1, time_s: 0, time_e: 0, count: 1, time_interval: 0, atkCount: 1, group: 1, maxDis: 0, keepDis: 0, lead: 0, node_pos: [] };

/** A wave with the usual settings, but for the given ones. */
export const wave = (said: Partial<MonsterData> & { id: number }): MonsterData => ({
  ...USUAL,
  monsterType: MonsterType.普通,
  aiType: AIType.追随角色,
  ...said,
});

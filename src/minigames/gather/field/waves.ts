// The waves of monsters that a map sends.
import type { Point } from '../geometry';

/** An ordinary wave; a tide, which is announced; a boss, who also holds the clock. */
export const MonsterType = { 普通: 0, 怪物潮: 1, boss: 2 } as const;
/** They follow the nearest hero, or run straight on. */
export const AIType = { 追随角色: 0, 定向移动: 1 } as const;

/** One wave. Times are milliseconds of the run's clock. */
export interface MonsterData {
  /** Row of table gathermonster. */
  id: number;
  /** The zoom from its start on, 0.5 to 1. */
  mapScale: number;
  time_s: number;
  time_e: number;
  /** So many come in each interval; without an interval, and of a boss, in all. */
  count: number;
  time_interval: number;
  /** So many set out together. */
  atkCount: number;
  /** 1 to 3: only monsters of one layer push each other. */
  group: number;
  monsterType: number;
  aiType: number;
  /** How far those run who run straight on. */
  maxDis: number;
  /** How far those who follow stay from the hero. */
  keepDis: number;
  /** Where they appear, one after the other, seen from the hero. */
  node_pos: readonly Point[];
}

const USUAL = { mapScale: 1, time_s: 0, time_e: 0, count: 1, time_interval: 0, atkCount: 1, group: 1, maxDis: 0, keepDis: 0, node_pos: [] };

/** A wave from what is unusual about it. */
export const wave = (said: Partial<MonsterData> & { id: number }): MonsterData => ({
  ...USUAL,
  monsterType: MonsterType.普通,
  aiType: AIType.追随角色,
  ...said,
});

// The neighbours: keepers of other lamps, played by the game. All about one follows from his id and from the head, the level of the best of them.
import { fighter, powerOf } from './fighters';
import { daysAt, TOP_LEVEL } from './pacing';

export const FIRST_NEIGHBOUR = 900_001;
export const NEIGHBOURS = 240;
export const isNeighbour = (id: number): boolean => id >= FIRST_NEIGHBOUR && id < FIRST_NEIGHBOUR + NEIGHBOURS;
/** Robots stand on the Arena's ladder alone; the table robot has them. */
export const isRobot = (id: number): boolean => id < 100_000;

/** Dice that fall the same way for the same keys, from 0 up to, not including, 1. */
export function diceOf(...keys: readonly (string | number)[]): () => number {
  let state = 2166136261;
  for (const letter of keys.join('/')) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** The head on the first day. */
export const FIRST_HEAD = 28;
/** The head that a player sets: where a usual day leads from the level of his morning. So he gains by day, and the neighbours catch up overnight. */
export function headOf(morningLevel: number, level: number): number {
  let head = morningLevel;
  for (let days = 0; days < 1; head++) days += daysAt(head);
  return Math.min(TOP_LEVEL, Math.max(FIRST_HEAD, head, level));
}

/** Many stand near the head, and some at every level below. */
export const levelOf = (id: number, head: number): number => Math.max(1, Math.round(head * (1 - ((id - FIRST_NEIGHBOUR) / NEIGHBOURS) ** 2)));
/** Stars on the gear of a usual player. */
export const starsAt = (L: number): number => Math.floor(10 * (Math.max(0, L - 45) / 115) ** 2.4);
/** The quality of a usual player's heroes. */
export const qualityAt = (L: number): number => [1, 4, 10, 30, 50, 80, 115, 138].filter(from => L >= from).length;
/** The quality of his gear. */
export const gearQualityAt = (L: number): number => Math.min(7, 1 + Math.floor(L / 22));
/** The power of his team; from level 125 on he outgrows what the stages want. */
export const usualPower = (L: number): number => 6 * powerOf(fighter(L)) * (1 + Math.max(0, L - 125) / 70) * (1 + starsAt(L) / 10);
/** A neighbour is always the same little above or below the usual. */
export const powerAt = (id: number, L: number): number => Math.round(usualPower(L) * (0.88 + 0.24 * diceOf(id, 'form')()));

/** How often one power beats another, fitted to fights of the real battle: a tenth more wins four in five. */
export const chanceToWin = (attack: number, defence: number): number => 1 / (1 + (defence / attack) ** 15);

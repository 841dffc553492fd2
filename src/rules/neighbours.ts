// The neighbours: other keepers, played by the game. All about one follows from his id and from the head: the level of the best of them.
import { seeded } from './chance';
import { fighter, powerOf } from './fighters';
import { daysAt, TOP_LEVEL } from './pacing';

export const FIRST_NEIGHBOUR = 900_001;
export const NEIGHBOURS = 240;
export const isNeighbour = (id: number): boolean => id >= FIRST_NEIGHBOUR && id < FIRST_NEIGHBOUR + NEIGHBOURS;
/** Robots stand on the Arena's ladder alone; the table robot has them. */
export const isRobot = (id: number): boolean => id < 100_000;

/** Dice that fall the same way for the same keys, from 0 up to, not including, 1. */
export function diceOf(...keys: readonly (string | number)[]): () => number {
  let seed = 2166136261;
  for (const letter of keys.join('/')) seed = Math.imul(seed ^ letter.charCodeAt(0), 16777619);
  return seeded(seed);
}

/** The head, the best neighbour's level, on the first day. */
export const FIRST_HEAD = 28;
/** The head for a player: the level that a usual day leads to from his morning's level. So he gains by day, and the neighbours catch up overnight. */
export function headOf(morningLevel: number, level: number): number {
  let head = morningLevel;
  for (let days = 0; days < 1; head++) days += daysAt(head);
  return Math.min(TOP_LEVEL, Math.max(FIRST_HEAD, head, level));
}

/** A neighbour's level: many stand near the head, and some at every level below. */
export const levelOf = (id: number, head: number): number => Math.max(1, Math.round(head * (1 - ((id - FIRST_NEIGHBOUR) / NEIGHBOURS) ** 2)));
/** Stars on the gear of a usual player. */
export const starsAt = (L: number): number => Math.floor(10 * (Math.max(0, L - 45) / 115) ** 2.4);
/** The quality of a usual player's heroes. */
export const qualityAt = (L: number): number => [1, 4, 10, 30, 50, 80, 115, 138].filter(from => L >= from).length;
/** The quality of a usual player's gear. */
export const gearQualityAt = (L: number): number => Math.min(7, 1 + Math.floor(L / 22));
/** The rates that the Core and the stars of Keepsakes have given a usual player at the top level, in 1/10000. */
const LATE_RATES = { _crit: 2600, _uncrit: 2600, _exact: 1100, _dodge: 1100, _addhurt: 1400, _subhurt: 1400, _critHurt: 1500, _critHurtSub: 8500 };
const LATE_TOTAL = Object.values(LATE_RATES).reduce((sum, rate) => sum + rate) / 10000;
/** The share of LATE_RATES that a usual player has at a level: the Core opens at 75. */
const lateShare = (L: number): number => (Math.max(0, L - 75) / (TOP_LEVEL - 75)) ** 1.5;
export const lateRatesAt = (L: number): Record<string, number> =>
  Object.fromEntries(Object.entries(LATE_RATES).map(([field, rate]) => [field, Math.round(rate * lateShare(L))]));
/** The factor by which the late rates multiply a usual player's shown power. */
const lateFactor = (L: number): number => 1 + (LATE_TOTAL * lateShare(L)) / (1 + starsAt(L) / 10);
/** The power of a usual player's team; from level 125 on he outgrows what the stages want. */
export const usualPower = (L: number): number => 6 * powerOf(fighter(L)) * (1 + Math.max(0, L - 125) / 70) * (1 + starsAt(L) / 10) * lateFactor(L);
/** The part of a power that counts for damage to a boss: the late rates mostly protect. */
export const strikingPower = ({ level, power }: { level: number; power: number }): number => power / lateFactor(level);
/** A neighbour's power at level L: always the same little above or below the usual. */
export const powerAt = (id: number, L: number): number => Math.round(usualPower(L) * (0.88 + 0.24 * diceOf(id, 'form')()));

/** How often one power beats another, fitted to fights of the real battle: a tenth more wins four in five. */
export const chanceToWin = (attack: number, defence: number): number => 1 / (1 + (defence / attack) ** 15);

// What heroes ask of the features that make them grow. Each of these registers itself in its install().
import type { LineUp } from '../../content/records';
import type { iconrecord } from '../foundation/basedata';
import { port } from '../foundation/port';
import type { attrdata } from '../rules/attributes';
import type { Lent } from '../rules/power';
import type { petdata } from './petdata';

/** own: what grows with the hero himself. common: what strengthens him as a member of the house. worn: what can change hands, so that comparisons leave it out. */
export type PowerKind = 'own' | 'common' | 'worn';
type Power = (hero: petdata, lent: Lent) => Readonly<attrdata> | undefined;
const powers: { kind: PowerKind; of: Power }[] = []; // lasts: features register here

/** Adds a source of strength: registerPower('own', hero => shenbingmanager.instance.getAttr(hero)). Its server module says the same in `power`. */
export function registerPower(kind: PowerKind, of: Power): void {
  powers.push({ kind, of });
}
/** What a hero has from all sources of these kinds. */
export const powersOf = (kinds: readonly PowerKind[], hero: petdata, lent: Lent): (Readonly<attrdata> | undefined)[] =>
  powers.filter(({ kind }) => kinds.includes(kind)).map(({ of }) => of(hero, lent));

const waiting: { isForAll: boolean; test: (hero: petdata) => boolean }[] = []; // lasts: features register here
/** Adds a test for a hero's red point, which shows on his head and on the team's button. Only heroes in the team are tested, unless isForAll. */
export function registerHeroRedPoint(test: (hero: petdata) => boolean, isForAll = false): void {
  waiting.push({ isForAll, test });
}
export const isWaiting = (hero: petdata): boolean => waiting.some(({ isForAll, test }) => (isForAll || hero.getTeamPos() > 0) && test(hero));

const lineups: (() => Iterable<number>)[] = []; // lasts: features register here
/** Registers a line-up that a feature keeps, by its heroes' server ids: they are never offered for dismissal. */
export function registerLineup(members: () => Iterable<number>): void {
  lineups.push(members);
}
export const inLineups = (): Set<number> => new Set(lineups.flatMap(members => [...members()]));

/** A hero's keepsake, his special equipment. */
export interface Keepsake {
  grade: number;
  quality: number;
  star: number;
}
export const keepsakes = port({
  getSpecialEquip: (_hero: petdata): Keepsake => ({ grade: 0, quality: 0, star: 0 }),
  /** The skills that his keepsake puts in place of his own; 0: none. */
  getNorSkillID: (_hero: petdata): number => 0,
  getBigSkillID: (_hero: petdata): number => 0,
  /** The skill that a keepsake gives another player's hero; kind 1: the normal skill, 2: the big one. */
  getSkillIDByBaseID: (_petID: number, _kind: number, _state: Pick<Keepsake, 'star'>): number => 0,
});

/** A Formation as a team carries it. */
export interface CarriedFormation {
  name: string;
  icon: string;
  level: number;
  star: number;
}
/** The Formations that teams carry; key: ZHENFA_FORMATION, one number up for each further team. */
export const arrays = port({ getSet: (_key: number): CarriedFormation | null => null });

/** Teams that are away on a treasure hunt, or not open yet. */
export interface HuntTeam {
  /** Days until the team opens; 0: it is open. */
  lockDay: number;
  /** The place where the team hunts; 0: it is at home. */
  mapId: number;
}
export const hunts = port({ getTeam: (_team: number): HuntTeam | null => null });

/** The towers: which camps may fight in one, and the heroes who are placed there. */
export const towers = port({ getCamps: (_towerType: number): readonly number[] | null => null, getPlacedHeroes: (): number[] => [] });
/** The line-up of the Grand Meet, and the score that a slot of it still waits for. */
export const grandmeet = port({ getLineup: (): LineUp => ({}), getLockScore: (_slot: number): number => 0 });

/** The items of the bag that summon a hero when there are enough of them. */
export const summons = port({ getNeedSummonItemList: (): iconrecord[] => [] });

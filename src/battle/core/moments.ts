// What a battle tells a screen: all that happens, in order. A screen that shows one moment after the other ends where the battle ended.
// Fighters and buffs are named by the battle's own objects; their values may be further on already, so every moment carries its own.
import type { basesoldier } from './basesoldier';
import type { buffentity } from './buffentity';
import type { skilldata } from './skilldata';

/** A fighter casts a skill; the moments that it causes follow. */
export interface CastMoment {
  is: 'cast';
  soldier: basesoldier;
  skill: skilldata;
  way: 'normal' | 'big' | 'extra';
  /** The main target; without one, the turn passes without a blow. */
  main?: basesoldier;
  /** All targets, in the order of the hits. */
  targets: basesoldier[];
}

/** Hit points changed. */
export interface HpMoment {
  is: 'hp';
  soldier: basesoldier;
  atker: basesoldier;
  /** The amount that counts: damage above 0, healing below; a killing blow counts what was left. */
  dg: number;
  /** The actual change of the hit points. */
  change: number;
  curHp: number;
  hp: number;
  shields: number;
  /** The skill that caused the change; without one, a buff did. */
  skill?: skilldata;
  specialTyp?: number;
  isDead: boolean;
}

export type Moment =
  /** A big round: these fighters face each other; those who stood before come in again. */
  | { is: 'field'; bigRound: number; soldiers: readonly basesoldier[] }
  /** All stand in their places, the fight begins. */
  | { is: 'fight' }
  | { is: 'round'; round: number; limit: number }
  | CastMoment
  /** What follows comes with this hit of the cast (index in targets), until the next. */
  | { is: 'land'; index: number }
  /** The hits are over; what follows comes at the end of the blow. */
  | { is: 'landed' }
  | HpMoment
  | { is: 'dodge'; soldier: basesoldier }
  /** The bar changed without a blow. */
  | { is: 'bar'; soldier: basesoldier; curHp: number; hp: number; shields: number }
  | { is: 'energy'; soldier: basesoldier; energy: number }
  | { is: 'buff'; soldier: basesoldier; buff: buffentity; round: number }
  | { is: 'buffRound'; soldier: basesoldier; buff: buffentity; round: number }
  | { is: 'buffEnd'; soldier: basesoldier; buff: buffentity; silent: boolean }
  /** Row of table battleres over the fighter, and its end. */
  | { is: 'show'; soldier: basesoldier; buff: buffentity; id: number }
  | { is: 'unshow'; soldier: basesoldier; buff: buffentity; id: number }
  /** Picture of a row of battleres that floats over the fighter. */
  | { is: 'float'; soldier: basesoldier; id: number }
  /** Icon of the Secret Arts suit that has just taken effect. */
  | { is: 'suit'; soldier: basesoldier; suit: number }
  | { is: 'move'; soldier: basesoldier; pos: number }
  /** The fighter leaves the field; round: in which he fell. */
  | { is: 'die'; soldier: basesoldier; round: number }
  /** A big round is decided. */
  | { is: 'decided'; bigRound: number; won: boolean; dead: readonly basesoldier[] }
  /** A duel is over and another follows: the numbers of the next duellists, counted from 1. */
  | { is: 'duel'; ours: number; enemies: number }
  | { is: 'over'; won: boolean };

// Growing a hero by hand: grades, awakening, bonds, and what he leaves when he is dismissed. No screen leads there.
import { AttrIDEnum } from './attributes';
import { FAVOURS } from './cardbox';
import { constants } from './constants';
import { cell, type Effect, effectsIn } from './effects';
import type { ServerAttributes } from './power';

export interface Material {
  itemId: number;
  need: number;
}

const { ATK, HP, DEF1, DEF2 } = AttrIDEnum;
const BORN_WITH: Readonly<Record<number, keyof ServerAttributes>> = { [ATK]: 'atkValue', [HP]: 'hpValue', [DEF1]: 'phyDefValue', [DEF2]: 'speDefValue' };

/** A hero's base attributes with the gains of a step; with times -1, as they were before it. */
export function raised(base: ServerAttributes, gains: readonly Effect[], times = 1): ServerAttributes {
  const next = { ...base };
  for (const { type, value } of gains) next[BORN_WITH[type]] = (next[BORN_WITH[type]] ?? 0) + times * value;
  return next;
}

// ---- grades ----

/** The last of the eight points, which are lit one by one; the step after it breaks through. */
export const LAST_POINT = constants.PET_GRADE_NEED_TIME - 1;

/** The price of a grade step, from its row of petgrade. */
export const gradePrice = (step: object, quality: number): Material[] => [
  { itemId: cell(step, `itemID${quality}`), need: cell(step, `itemNum${quality}`) },
  { itemId: constants.ITEM_GOLD, need: cell(step, `costGold${quality}`) },
];
export const gradeGains = (step: object, quality: number): Effect[] => effectsIn(step, 4, `effectType${quality}`, `effectValue${quality}`);
/** The awakening level that a hero needs to get beyond a big grade; locks: the rows of petstarlockgrade. */
export const awakeNeeded = (locks: readonly { starLv: number }[], quality: number, bigGrade: number): number =>
  locks.find(row => cell(row, `lockGrade${quality}`) > bigGrade)?.starLv ?? 0;

// ---- awakening ----

/** The materials of an awakening level, from its row of petstarlv. */
export const awakeMaterials = (level: object): Material[] => effectsIn(level, 5, 'itemID', 'itemNum').map(({ type, value }) => ({ itemId: type, need: value }));
export const awakeGains = (level: object): Effect[] => effectsIn(level, 6, 'effectType', 'effectValue');

export interface AwakenedSkill {
  skillID: number;
  /** The awakening level that brought the skill. */
  awake: number;
}
/** The two skills of a kind at an awakening level: later levels, rows of petstarlv, replace those of earlier ones. */
export function awakenedSkills(
  levels: readonly { petId: number; awake: number; skill1: number; skill2: number }[],
  { ID, skill, skill1 }: { ID: number; skill: number; skill1: number },
  awake: number,
): [normal: AwakenedSkill, big: AwakenedSkill] {
  const found: [AwakenedSkill, AwakenedSkill] = [
    { skillID: skill, awake: 0 },
    { skillID: skill1, awake: 0 },
  ];
  for (const level of levels) {
    if (level.petId !== ID || level.awake > awake) continue;
    if (level.skill1) found[0] = { skillID: level.skill1, awake: level.awake };
    if (level.skill2) found[1] = { skillID: level.skill2, awake: level.awake };
  }
  return found;
}

const ANY_CAMP = 4;
const isStandIn = (id: number): boolean => id - (id % 100) === constants.ITEM_AWAKE_PETCARD;
/** Whether the player chooses this material, as he does heroes and Stand-in Cards; everything else is simply paid. */
export const isChosen = (id: number): boolean => isStandIn(id) || Math.floor(id / 10000) === constants.T_PET;

/** The Stand-in Cards that count as this material, itself first. */
export function cardsFor(material: number): number[] {
  if (!isStandIn(material)) return [];
  const camp = material % 10;
  return (camp === ANY_CAMP ? [ANY_CAMP, 1, 2, 3] : [camp, ANY_CAMP]).map(other => material - camp + other);
}

export interface Candidate {
  kind: number;
  quality: number;
  camp: number;
  /** He is one of the heroes that every player starts with. */
  isNewbie: boolean;
}
/** Whether a candidate counts as this material when a hero of that quality awakens. */
export function countsAs(material: number, { kind, quality, camp, isNewbie }: Candidate, awakenedQuality: number): boolean {
  if (!isStandIn(material)) return kind === material && quality === awakenedQuality;
  return !isNewbie && quality === Math.floor(material / 10) % 10 && [camp, ANY_CAMP].includes(material % 10);
}

// ---- bonds and farewells ----

/** The bonds of a hero, by their numbers. */
export const BONDS = [1, 2, 3, 4] as const;

/** Only heroes below this quality may be dismissed. */
export const LEAVES_BELOW = 6;
/** Favours for a hero who is dismissed: those of his kind, but never more than he would have left as a visitor. */
export const partingGift = (starSpirit: number, quality: number): number => Math.min(starSpirit, FAVOURS[quality - 1]);

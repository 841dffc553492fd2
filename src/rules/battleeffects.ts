// The kinds of effects that buffs have in a battle, and what each of their parameters is called. Table effect has the kind's number and the parameters in
// columns param1, param2 …; whoever writes or reads such a row does it by these names.

/**
 * Rates and chances are in 1/10000. Some names mean the same everywhere:
 * - is…: 1 for yes. isTakenBack: the change ends with the buff. isOnce: the effect ends after its first use; isBuffEnded: the whole buff does.
 * - of: what a rate is a share of (OF); flat: an amount that is added to the share.
 * - side, order, count: who is concerned, as a skill chooses its targets.
 * - source, aimedAt: only blows from there (G_BATTLE_HUER_SOURCE), at so many (G_BATTLE_HUER_COUNT); 1 stands for any.
 * - opportunity: the moment at which the effect does its work (OPPORTUNITY).
 * - buffs: "id+level;id+level"; chances: one for each of them, "5000;10000".
 * - look: a row of table battleres that is shown.
 * Where a parameter means something else in another state of the fighter, it has several names.
 */
export const BATTLE_EFFECTS = {
  attr: { groupID: 1, params: ['attribute', 'least', 'most', 'isTakenBack'] },
  /** state: STATE. chance: of being confused. A petrified fighter takes less from one source and more from another; blocks: how many blows a guard lasts. */
  control: {
    groupID: 2,
    params: ['state', ['chance', 'source'], 'lessRate', ['moreSource', 'blockLook'], ['moreRate', 'blocks'], 'moreFlat', 'stoneLook'],
  },
  getblood: { groupID: 3, params: ['of', 'flat', 'rate'] },
  /** stat: what statRate is a share of (OF). */
  bounce: { groupID: 4, params: ['source', 'flat', 'rate', 'stat', 'statFlat', 'statRate', 'look', 'chance'] },
  cure: { groupID: 5, params: ['of', 'rate', 'flat'] },
  /** capOf, capRate: the damage is never more than this share; capOf 0: no limit. isAtOnce: not only at the end of each round. */
  added: { groupID: 6, params: ['of', 'rate', 'flat', 'look', 'capOf', 'capRate', 'isAtOnce'] },
  /** The threshold is a flat amount or a share of the full hit points. An effect that isUsedUp by saving its bearer ends its buff, at the moment endsAt (LOCK_END). */
  lockhp: { groupID: 7, params: ['chance', 'isFlat', 'threshold', 'isLastPoint', 'restRate', 'isUsedUp', 'endsAt', 'look'] },
  byatkadd: { groupID: 8, params: ['receiver', 'chance', 'buffs'] },
  shields: { groupID: 9, params: ['flat', 'of', 'rate', 'healRate', 'isBuffEnded', 'look'] },
  /** step: by what share the watched attribute must grow to count once. */
  attrchange: { groupID: 10, params: ['watched', 'step', 'look', 'attribute', 'rate', 'secondLook'] },
  /** type: SKILL; with any other number the one with the id skill. */
  nextskill: { groupID: 11, params: ['type', 'skill', 'chance', 'isOnce'] },
  neglectdef: { groupID: 12, params: ['chance', 'source', 'rate'] },
  cureadd: { groupID: 13, params: ['rate'] },
  /** move: MOVE; with any other number the neighbours close ranks. */
  changepos: { groupID: 14, params: ['move'] },
  /** moment: BLOW. wanted: the id of a buff for HAS_BUFF and HAS_NO_BUFF, 0 for HITS, else whether it has to be so (1 or 0). */
  status: { groupID: 15, params: ['moment', 'wanted', 'isForStruck', 'buffs', 'chances', 'isBuffEnded'] },
  stealattr: { groupID: 16, params: ['attribute', 'amount', 'chance', 'receiver', 'isTakenBack', 'lossLook', 'gainLook'] },
  /** against: one of STATE, or IM_PERHP. */
  immunity: { groupID: 17, params: ['against', 'chance'] },
  /** subject … threshold: a condition (SUBJECT, MEASURE, TEST). */
  passive: {
    groupID: 18,
    params: ['opportunity', 'subject', 'measure', 'test', 'threshold', 'side', 'order', 'count', 'chances', 'buffs'],
  },
  /** isMoved: the first attribute loses what the second gains. */
  attrtransform: { groupID: 19, params: ['from', 'rate', 'to', 'isMoved', 'isTakenBack'] },
  hurttransfer: { groupID: 20, params: [] },
  /** release: RELEASE. isSplit: among as many as count says. */
  hurtchange: { groupID: 21, params: ['side', 'order', 'count', 'release', 'isSplit', 'rate'] },
  /** ids: "2;9", of what match says (MATCH); "0" stands for all. */
  ignorebuff: { groupID: 22, params: ['opportunity', 'match', 'ids', 'chance'] },
  attrshare: { groupID: 23, params: ['attribute', 'rate', 'isTakenBack'] },
  hurtsource: { groupID: 24, params: ['opportunity', 'source', 'aimedAt', 'side', 'order', 'count', 'chances', 'buffs', 'isOnce'] },
  /** healed: whose heals count (HEALED). */
  curetransform: { groupID: 25, params: ['healed', 'rate'] },
  hurtaddrelief: { groupID: 26, params: ['role', 'source', 'aimedAt', 'rate', 'isOnce'] },
  /** counted: the side whose fighters count; condition: the living or the fallen ones (COUNTED). */
  personcount: { groupID: 27, params: ['opportunity', 'counted', 'condition', 'side', 'order', 'count', 'attribute', 'amount'] },
} as const;

export type EffectName = keyof typeof BATTLE_EFFECTS;

/** A list of kinds like BATTLE_EFFECTS. */
export type EffectKinds = Readonly<Record<string, { readonly groupID: number; readonly params: readonly (string | readonly string[])[] }>>;
type Names<T> = T extends readonly (infer Name)[] ? Name : T;
/** The names of a kind's parameters. */
export type ParamName<Kind extends EffectKinds[string]> = Names<Kind['params'][number]>;
/** Parameters that are yes or no. */
export type Flag = `is${string}`;
/** Parameters that are lists. */
export type NumberList = 'chances' | 'ids';
export type BuffList = 'buffs';

/** The states in which a control effect holds its bearer. */
export const STATE = { STUN: 1, PETRIFY: 2, SILENCE: 3, STOPANG: 4, TAUNT: 5, CHAOS: 6, BLOCK: 7, IRONWALL: 9 } as const;
/** What a share is taken of. Each kind has its own numbers; the effect's bearer is meant where nobody is named. */
export const OF = {
  /** TAKEN and DEALT: every blow of that sort hurts more. With any other number the caster's full hit points count. */
  added: { FULL: 1, PRESENT: 2, CASTERS_ATTACK: 3, TAKEN: 4, DEALT: 6, LOST: 7 },
  bounce: { OUTER_DEFENCE: 1, INNER_DEFENCE: 2, ATTACK: 3, FULL: 4 },
  cure: { FULL: 1, CASTERS_ATTACK: 2, LOST: 3 },
  getblood: { BLOW: 1, ATTACK: 2, FULL: 3 },
  shields: { FULL: 1, CASTERS_FULL: 2, CASTERS_ATTACK: 3 },
} as const;
export const SIDE = { FOES: 1, OWN: 2 } as const;
/** Who gets what an effect gives. */
export const RECEIVER = {
  byatkadd: { BEARER: 1, ATTACKER: 2 },
  stealattr: { CASTER: 1, ALLY_OF_CASTER: 2 },
} as const;
/** Which side of a blow the bearer is on. */
export const ROLE = { STRUCK: 1, STRIKES: 2 } as const;
/** What becomes of the damage that was summed. */
export const RELEASE = { DAMAGE: 1, SHIELD: 2, HEAL: 3 } as const;
export const COUNTED = { LIVING: 1, FALLEN: 2 } as const;
/** Moments of the battle. Each kind has its own numbers. */
export const OPPORTUNITY = {
  passive: { ROUND_BEGINS: 1, ROUND_ENDS: 2, TARGETS_CHOSEN: 3, BLOW_OVER: 4 },
  personcount: { ROUND_BEGINS: 1, EXTRA_SKILL: 2 },
  /** Around the bearer's own blows and those that he takes. */
  hurtsource: { BEFORE_OWN: 1, BEFORE_TAKEN: 3, AFTER_TAKEN: 4 },
  /** Whether the bearer is the one who acts. */
  ignorebuff: { ACTS: 1, IS_ACTED_UPON: 2 },
} as const;
/** What the ids of a disregard effect are of; OFF: it disregards nothing. */
export const MATCH = { KIND: 1, EFFECT: 2, OFF: 3 } as const;
export const SKILL = { BASIC: 1, BIG: 2 } as const;
export const MOVE = { BACK: 1, FORWARD: 2 } as const;
export const HEALED = { ALLY: 1, FOE: 2 } as const;
/** What a landed blow tells effects of kind status. IS_KILLED goes to who was struck, all else to who struck. */
export const BLOW = { KILLS: 1, HITS: 2, CRITS: 3, IS_KILLED: 4, HAS_BUFF: 5, HAS_NO_BUFF: 6 } as const;
/** When a buff ends that has saved its bearer: at once, or at the end of the round before or after it counts down. */
export const LOCK_END = { AT_ONCE: 1, BEFORE_COUNT: 2, AFTER_COUNT: 3 } as const;
/** Whose condition counts: nobody's, the bearer's, that of one of his targets, of somebody of either side. */
export const SUBJECT = { NOBODY: 0, BEARER: 1, TARGET: 2, ALLY: 3, FOE: 4 } as const;
/** What a condition measures: the share of hit points left, energy, how many fighters stand. */
export const MEASURE = { LIFE: 1, ENERGY: 2, STANDING: 3 } as const;
/** How it compares with the threshold. */
export const TEST = { ABOVE: 1, BELOW: 2, EQUAL: 3, AT_LEAST: 4, AT_MOST: 5 } as const;

/** What happens when a fighter gets a buff that he has already: a higher level, the higher level of both, the new one, the old one. With any other number both stay. */
export const REPLACE_RULE = { STACK: 0, HIGHER: 1, NEWEST: 2, FIRST: 3 } as const;
/** A lasting buff outlasts a duel, and a reset of the Night Run. */
export const BUFF_TYPE = { PASSING: 1, LASTING: 2 } as const;

/** An effect as table effect has it: its kind's number, then its parameters from param1 on. */
export type EffectCode = readonly [groupID: number, ...params: (number | string)[]];
type Written<Name> = Name extends Flag ? boolean : Name extends NumberList | BuffList ? string : number;

/** Makes the function that writes effects of these kinds. */
export const effectWriter =
  <Kinds extends EffectKinds>(kinds: Kinds) =>
  <K extends keyof Kinds>(kind: K, values: { readonly [Name in ParamName<Kinds[K]>]?: Written<Name> }): EffectCode => {
    const { groupID, params } = kinds[kind];
    const given = new Map<string, number | string | boolean>(Object.entries(values));
    const cells = params.map(names => [names].flat().flatMap(name => given.get(name) ?? [])[0]);
    const length = cells.findLastIndex(cell => cell !== undefined) + 1;
    return [groupID, ...cells.slice(0, length).map((cell = 0) => (typeof cell === 'boolean' ? Number(cell) : cell))];
  };
/** Writes an effect of a battle. Parameters that are left out are 0, and those behind the last one stay empty. */
export const effect = effectWriter(BATTLE_EFFECTS);

/** Parameters by their columns. */
export const paramColumns = <Cell>(params: readonly Cell[]): Record<string, Cell> => Object.fromEntries(params.map((cell, i) => [`param${i + 1}`, cell]));

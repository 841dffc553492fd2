// The buffs of the Night Run, each with its effects. The tables gatherbuff and gathereffect are made of them. Shares are in ten-thousandths.
import { G_BATTLE_HUER_SOURCE } from '../../src/rules/battle';
import { BUFF_TYPE, type EffectCode, LOCK_END, OF, RECEIVER, REPLACE_RULE } from '../../src/rules/battleeffects';
import { GatherAttrIDEnum as ATTR, BUFF_LOOK, gatherEffect as effect, IMMUNITY } from '../../src/rules/gatherbuffs';
import { range } from './words';

export interface Level {
  /** How long it lasts, in milliseconds. */
  time: number;
  effects: readonly EffectCode[];
  look?: number;
  /** Ids of buffs that it removes. */
  dispels?: readonly number[];
  /** What its source gets when it ends. */
  followedBy?: readonly string[];
}
export interface Buff {
  id: number;
  name: string;
  rule: number;
  type?: number;
  levels: readonly Level[];
}

const SURE = 10000;
const FOR_GOOD = -1;
/** The hits of the Night Run have no source, so this is the only one that matches them. */
const ANY = G_BATTLE_HUER_SOURCE.ALL;

/** Raises an attribute while the buff lasts. */
const raise = (attribute: number, by: number) => effect('attr', { attribute, least: by, most: by, isTakenBack: true });
const brittle = (moreRate: number) => effect('control', { state: IMMUNITY.IM_PETRIFACTION, moreSource: ANY, moreRate });
const block = (blocks: number, lessRate: number) => effect('control', { state: IMMUNITY.IM_BLOCK, source: ANY, lessRate, blocks });
const leech = (ofOwnLife: number) => effect('getblood', { of: OF.getblood.FULL, rate: ofOwnLife });
const thorns = (ofOwnAttack: number) => effect('bounce', { source: ANY, stat: OF.bounce.ATTACK, statRate: ofOwnAttack, chance: SURE });
const heal = (ofOwnLife: number) => effect('cure', { of: OF.cure.FULL, rate: ofOwnLife });
const echo = (ofHitDealt: number) => effect('added', { of: OF.added.DEALT, rate: ofHitDealt });
const scorch = (ofSourceAttack: number) => effect('added', { of: OF.added.CASTERS_ATTACK, rate: ofSourceAttack, isAtOnce: true });
/** Stops life from falling below this share, once. */
const lock = (at: number) => effect('lockhp', { chance: SURE, threshold: at, restRate: at, isUsedUp: true, endsAt: LOCK_END.AT_ONCE });
const whenHit = (chance: number, buffs: string) => effect('byatkadd', { receiver: RECEIVER.byatkadd.BEARER, chance, buffs });
/** A shield worth a share of the bearer's life. The buff ends when it breaks. */
const shield = (ofOwnLife: number) => effect('shields', { of: OF.shields.FULL, rate: ofOwnLife, isBuffEnded: true });
const immune = (against: number) => effect('immunity', { against, chance: SURE });
const experience = (amount: number) => effect('exp', { amount });
const gold = (amount: number) => effect('gold', { amount });

const buff = (id: number, name: string, rule: number, ...levels: Level[]): Buff => ({ id, name, rule, levels });
const atOnce = (id: number, name: string, effect: EffectCode, more: Partial<Level> = {}) =>
  buff(id, name, REPLACE_RULE.NEWEST, { time: 0, effects: [effect], ...more });
/** A permanent buff that comes with a monster or one of its skills. */
const trait = (id: number, name: string, effect: EffectCode, more: Partial<Level> = {}) =>
  buff(id, name, REPLACE_RULE.FIRST, { time: FOR_GOOD, effects: [effect], ...more });
/** What the levels of a picked skill give: the buff has the skill's id. */
const learnt = (id: number, name: string, levels: number, effects: (level: number) => EffectCode[]): Buff => ({
  ...buff(id, name, REPLACE_RULE.HIGHER, ...range(levels).map(level => ({ time: FOR_GOOD, effects: effects(level) }))),
  type: BUFF_TYPE.LASTING,
});

/** What each level of a picked skill adds, for its buff and for its description. An active skill's first level is the launcher itself. */
export const PER_LEVEL = { toss: 800, coins: 1000, ward: 800, step: 800, shirt: 1000, eye: 1000 } as const;
const active = (id: number, name: string, attribute: number, step: number, last: EffectCode) =>
  learnt(id, name, 5, level => [raise(attribute, step * Math.min(level, 4)), ...(level === 5 ? [last] : [])]);

const INKED = 2103;

export const BUFFS: readonly Buff[] = [
  // pickups: each has the id of its buff
  atOnce(1001, 'small ember', experience(3)),
  atOnce(1002, 'ember', experience(6)),
  atOnce(1003, 'large ember', experience(12)),
  atOnce(1101, 'food', heal(3000), { dispels: [INKED] }),
  atOnce(1102, 'purse', gold(10)),
  buff(1103, 'haste', REPLACE_RULE.NEWEST, {
    time: 6000,
    effects: [raise(ATTR.moveSpeedPer, 3500), raise(ATTR.atkSpeed, 3000)],
    look: BUFF_LOOK.haste,
    dispels: [INKED],
  }),
  buff(1104, 'book', REPLACE_RULE.NEWEST, { time: 10_000, effects: [raise(ATTR.buletScale, 3500), echo(5000)], look: BUFF_LOOK.book }),
  buff(1105, 'shield', REPLACE_RULE.NEWEST, { time: 10_000, effects: [thorns(10000), shield(3000)], look: BUFF_LOOK.shield }),

  // picked skills
  active(1201, 'lantern toss', ATTR.buletScale, PER_LEVEL.toss, raise(ATTR.hurtAdd, 3000)),
  active(1202, 'loose change', ATTR.bulletSpeed, PER_LEVEL.coins, raise(ATTR.fireCount, 1)),
  active(1203, 'night light', ATTR.coolReduce, PER_LEVEL.ward, raise(ATTR.restore, 10)),
  atOnce(1211, 'scorched', scorch(5000)),
  learnt(1301, 'light step', 3, level => [raise(ATTR.moveSpeedPer, PER_LEVEL.step * level)]),
  learnt(1302, 'padded jacket', 3, level => [raise(ATTR.hurtReduction, PER_LEVEL.shirt * level)]),
  learnt(1303, 'night eyes', 3, level => [raise(ATTR.cirt, PER_LEVEL.eye * level)]),

  // elites
  trait(2101, 'shield up', block(4, 9000), { look: BUFF_LOOK.guard, followedBy: ['2104+1'] }),
  buff(2104, 'shield down', REPLACE_RULE.FIRST, { time: 6000, effects: [], followedBy: ['2101+1'] }),
  trait(2102, 'ink drinker', leech(2000)),
  buff(INKED, 'inked', REPLACE_RULE.STACK, ...range(3).map(level => ({ time: 2500, effects: [raise(ATTR.moveSpeedPer, -1000 * level)], look: BUFF_LOOK.ink }))),

  // bosses
  trait(2200, 'steady', immune(IMMUNITY.IM_HITBACK)),
  trait(2201, 'short temper', whenHit(1500, '2202+1')),
  buff(
    2202,
    'temper',
    REPLACE_RULE.STACK,
    ...range(5).map(level => ({ time: 5000, effects: [raise(ATTR.coolReduce, 600 * level)], look: level === 5 ? BUFF_LOOK.rage : 0 })),
  ),
  buff(2301, 'in the corner', REPLACE_RULE.HIGHER, { time: 2500, effects: [brittle(2500)] }),
  trait(2401, 'five more minutes', lock(3000), { followedBy: ['2402+1', '2403+1'] }),
  buff(2402, 'under the quilt', REPLACE_RULE.NEWEST, { time: 8000, effects: [shield(1200)], look: BUFF_LOOK.shield }),
  trait(2403, 'wide awake', raise(ATTR.coolReduce, 4000), { look: BUFF_LOOK.rage }),
];

/** Effects are numbered after their buff, its level and their place there. */
export const effectID = (buffID: number, level: number, place: number) => buffID * 100 + level * 10 + place;

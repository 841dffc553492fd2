// What one hit does. Every roll uses the run's seeded streams, in the order in which it stands here.
import type { attrpart2 } from './entities/attrpart2';
import type { baseentity } from './entities/baseentity';
import { type DamageInfo, ENEMY_TYPE, ENTITY_TYPE, FULL, gatherdefine } from './gatherdefine';
import { gathermanager } from './gathermanager';
import type { GatherSkillRow } from './skills/skillrow';

/**
 * Limits the tables below to attributes with Hurt in their names, so another name fails to
 * compile. A number may be absent.
 */
type ByNumber = Readonly<Partial<Record<number, keyof attrpart2 & `${string}Hurt${string}`>>>;

const BY_WEAPON: ByNumber = { 1: 'daoHurt', 2: 'shanHurt', 3: 'zhangHurt', 4: 'jianHurt', 5: 'chuiHurt' };
const AGAINST_RANK: ByNumber = { 1: 'littleHurtAdd', 2: 'eliteHurtAdd', 3: 'bossHurtAdd', 4: 'bossHurtAdd' };
const FROM_RANK: ByNumber = { 1: 'littleHurtReduction', 2: 'eliteHurtReduction', 3: 'bossHurtReduction', 4: 'bossHurtReduction' };
const CRITICAL = 14000;
const LEECH_CHANCE = 35;

/**
 * A missing key or a number without an entry adds 0.
 */
const attribute = (of: attrpart2, names: ByNumber, key = 0): number => (names[key] ? of[names[key]] : 0);
/**
 * A chance below 0, such as cirt 500 against uncirt 800, is rolled as 0.
 */
const rolls = (chance: number): boolean => gathermanager.instance.isChanceHitRand(Math.max(chance, 0));

/** The damage of a hit that lands, before it may turn out critical. */
function plainDamage(atker: baseentity, defer: baseentity, skill: GatherSkillRow): number {
  const mine = atker.attrPart;
  const theirs = defer.attrPart;
  // With factor equal to FULL, an atk of 1000 against a def of 100 gives 750. Strong defence can
  // make this negative; strike raises it to 1.
  let damage = (mine.atk * skill.factor) / FULL - 2.5 * theirs.def;
  let bonus = mine.hurtAdd - theirs.hurtReduction;
  if (atker.type === ENTITY_TYPE.ROLE || atker.type === ENTITY_TYPE.ANIM) {
    if (skill.weaponType === atker.weaponType) damage += attribute(mine, BY_WEAPON, skill.weaponType);
    bonus += attribute(mine, AGAINST_RANK, defer.rank);
  } else bonus -= attribute(theirs, FROM_RANK, atker.rank);
  // Reductions can take away nine tenths at most; skillHurt multiplies separately, outside that
  // limit.
  return damage * (1 + Math.max(bonus / FULL, -0.9)) * (1 + mine.skillHurt / FULL);
}

/**
 * A dodged hit still goes to onDamage, with its dodge mark.
 */
export function strike(atker: baseentity, defer: baseentity, skill: GatherSkillRow): void {
  if (defer.isDead) return;
  const mine = atker.attrPart;
  const theirs = defer.attrPart;
  const hit: DamageInfo = { atker, defer, skill, dmgType: 0, dmg: 0, specialTyp: gatherdefine.T_DODGE, atkerId: 0 };
  if (rolls(FULL + mine.hit - theirs.dodge)) {
    const damage = plainDamage(atker, defer, skill);
    const isCritical = rolls(mine.cirt - theirs.uncirt);
    // Resistance can't make a critical hit weaker than a plain one.
    const times = isCritical ? Math.max((CRITICAL + mine.cirtHurt - theirs.cirtResist) / FULL, 1) : 1;
    hit.dmg = Math.floor(Math.max(damage * times, 1));
    hit.specialTyp = isCritical ? gatherdefine.T_CRIT : undefined;
    hit.atkerId = atker.roleID;
  }
  // rounded up: a monster's life may have a fraction, which must not survive
  if (atker.type === ENTITY_TYPE.ROLE && defer.rank === ENEMY_TYPE.小怪 && rolls(mine.execute)) hit.dmg = Math.ceil(theirs.curHp);
  // Kept from before onDamage gets the object, so the healing rests on this figure even if the hit
  // is changed there.
  const { dmg } = hit;
  defer.onDamage(hit);
  // The roll stands last, so a hit without damage or vampirism doesn't make it.
  if (dmg <= 0 || mine.vampirism <= 0 || !rolls(LEECH_CHANCE)) return;
  const healed = Math.floor((dmg * mine.vampirism) / FULL);
  if (healed > 0) atker.addHp(healed, atker);
}

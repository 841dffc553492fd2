// The damage formulas: what a skill does to one target, before the target's buffs change it.
import { G_BATTLE_HUER_SOURCE, IS_BATTLE_PVP_TAB } from '../../rules/battle';
import { constants } from '../../rules/constants';
import { clamp } from '../../rules/maths';
import type { basesoldier } from './basesoldier';
import type { SkillLogic, skilldata } from './skilldata';
import type { BuffRef } from './tables';

/** One hit: above 0 damage, below 0 healing. */
export interface CacuData {
  dmg: number;
  /** T_DODGE, T_CRIT or nothing. */
  specialTyp?: number;
  isCrit: boolean;
  /** Buffs that come when the hit lands. */
  buffList: { time: number; ref: BuffRef }[];
}

/** One target of a skill, or a change of hit points by a buff, on its way through the buffs of both sides. */
export interface SkillTargetData {
  cacuData: CacuData;
  atker: basesoldier;
  defer: basesoldier;
  skill?: skilldata;
  dmgType: number;
  dmgCount: number;
}

export function calcCrit(atker: basesoldier, defer: basesoldier, extra = 0, ignoreResistance = false): boolean {
  const rate = atker.attr.getCritPer() + extra - (ignoreResistance ? 0 : defer.attr.getUnCritPer());
  return atker.battle.dice.isChanceHitRand(clamp(rate / 100, 0, 100));
}

/** Whether the target dodges. */
export function calcExact(atker: basesoldier, defer: basesoldier, extra = 0): boolean {
  const rate = defer.attr.getDodgePer() - atker.attr.getExactPer() - extra;
  return atker.battle.dice.isChanceHitRand(clamp(rate / 100, 0, 100));
}

/** Damage bonus against damage reduction. The bonus against a camp goes by the camp of who is hit. */
export function calcAddHurt(atker: basesoldier, defer: basesoldier): number {
  const bonus = atker.attr.getAddHurtPer() + atker.attr.getRaceAddHurtPer(defer.baseData.camp);
  return clamp((bonus - defer.attr.getSubHurtPer()) / 10000, -0.9, 10);
}

export function getCritHurt(atker: basesoldier, defer: basesoldier, isCrit: boolean): number {
  return isCrit ? Math.max(1.5 + (atker.attr.getCritHurt() - defer.attr.getCritHurtSub()) / 10000, 1.5) : 1;
}

/** The share of the target's defence that counts: 0.65 when the attacker's chance to ignore defence hits. */
export function getDefFactor(atker: basesoldier): number {
  return atker.battle.dice.getRandomNum(0, 100) <= 100 * atker.attr.getIgnoreTargetDefRate() ? 0.65 : 1;
}

const getRandFactor = (atker: basesoldier) => atker.battle.dice.getRandomNum(95, 105) / 100;

/** The base damage of a hit, before the skill's own factor. */
function calcBaseHit(atker: basesoldier, defer: basesoldier, magic: boolean, extraCrit = 0): { dmg: number; isCrit: boolean } {
  const isCrit = calcCrit(atker, defer, extraCrit);
  const armour = (magic ? defer.attr.getSpeDef() : defer.attr.getNorDef()) * getDefFactor(atker);
  const defence = atker.buff.getNeglectDefResult(armour, magic ? G_BATTLE_HUER_SOURCE.MAGIC : G_BATTLE_HUER_SOURCE.PHYSICS);
  const raw = (atker.attr.getAtk() - defence) * getCritHurt(atker, defer, isCrit) * (1 + calcAddHurt(atker, defer)) * getRandFactor(atker);
  const final = Math.max(0.1, 1 - defer.attr.getSubFinalHurtPer() / 10000) * (1 + atker.attr.getAddFinalHurtPer() / 10000);
  let dmg = Math.max(1, Math.ceil(raw * final));
  if (IS_BATTLE_PVP_TAB[defer.soldierCfg.battleType]) {
    dmg = Math.max(1, dmg * (1 + atker.attr.getPvpAddHurt() / 10000) * Math.max(1 - defer.attr.getPvpSubHurt() / 10000, 0.1));
  }
  return { dmg: Math.floor(dmg), isCrit };
}

/** Gives the group's buffs: at once, or into the list of those that come with the hit. */
function checkTrigBuff(atker: basesoldier, defer: basesoldier, logic: SkillLogic): CacuData['buffList'] {
  const later: CacuData['buffList'] = [];
  for (const { ref, rate } of logic.buffs) {
    if (!atker.battle.dice.hits(rate)) continue;
    if (logic.time === 0) defer.buff.trigBuff(ref[0], ref[1], atker);
    else later.push({ time: logic.time, ref });
  }
  return later;
}

function cacuEnemy(atker: basesoldier, defer: basesoldier, skill: skilldata, logic: SkillLogic): CacuData {
  const buffList = checkTrigBuff(atker, defer, logic);
  const { dmg: base, isCrit } = calcBaseHit(atker, defer, logic.attType !== 1, logic.crit);
  const force = (logic.force + atker.attr.getSkillHurtForce() / 10000) * (1 + atker.attr.getSkillHurtForcePer() / 10000);
  const dodged = calcExact(atker, defer, logic.exact);
  // A dodged normal attack keeps the flat amount of its skill, a dodged big one nothing.
  let dmg = Math.max(0, (dodged ? 0 : base * force) + (dodged && skill.getAtkType() !== 1 ? 0 : logic.flat));
  if (dmg > 0) dmg = Math.max(dmg, 0.05 * atker.attr.getAtk());
  return { dmg, isCrit, buffList, specialTyp: dodged ? constants.T_DODGE : isCrit ? constants.T_CRIT : undefined };
}

function cacuFriend(atker: basesoldier, defer: basesoldier, logic: SkillLogic): CacuData {
  const buffList = checkTrigBuff(atker, defer, logic);
  const isCrit = calcCrit(atker, defer, logic.crit, true);
  const base = atker.attr.getAtk() * getCritHurt(atker, defer, isCrit) * getRandFactor(atker);
  const value = base * (logic.force + atker.attr.getSkillCureForce() / 10000) * (1 + atker.attr.getSkillCureForcePer() / 10000) + logic.flat;
  const dmg = logic.attType === 3 ? Math.min(0, -value) : Math.min(0, value);
  return { dmg: dmg || 0, isCrit, buffList, specialTyp: isCrit ? constants.T_CRIT : undefined };
}

/** What one group of a skill does to one of its targets. Rolls its chances and gives its immediate buffs, so ask once. */
export const cacuDamage = (atker: basesoldier, defer: basesoldier, skill: skilldata, logic: SkillLogic): CacuData =>
  logic.ally ? cacuFriend(atker, defer, logic) : cacuEnemy(atker, defer, skill, logic);

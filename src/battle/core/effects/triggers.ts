// Effects that give further buffs when something happens in the battle.
import { BLOW, MEASURE, RECEIVER, SUBJECT, TEST } from '../../../rules/battleeffects';
import type { basesoldier } from '../basesoldier';
import type { EffectKind, effectentity } from '../effectentity';
import { chosen, matches } from './change';

/** Rolls for each of an effect's buffs by itself and gives what hits; answers whether any did. A buff without a chance never comes. */
function give(e: effectentity<'hurtsource' | 'status' | 'passive'>, target: basesoldier): boolean {
  let hit = false;
  e.p.buffs.forEach(([id, level], i) => {
    if (!e.battle.dice.hits(e.p.chances[i] ?? 0)) return;
    hit = true;
    target.buff.trigBuff(id, level, e.soldier);
  });
  return hit;
}

/** Who hits the bearer gets buffs, or gives them to him; one chance for all of them. */
export const effectentitybyatkadd: EffectKind<'byatkadd'> = {
  checkEffectBySelf(e, { atker }) {
    if (!e.battle.dice.hits(e.p.chance)) return;
    const [target, caster] = e.p.receiver === RECEIVER.byatkadd.BEARER ? [e.soldier, atker] : [atker, e.soldier];
    for (const [id, level] of e.p.buffs) {
      target.buff.trigBuff(id, level, caster);
      e.buff.chekShowArtifactSuitIcon();
    }
  },
};

/** Before or after a blow from a wanted source, at a wanted number of targets, some fighters get buffs. */
export const effectentityhurtsource: EffectKind<'hurtsource'> = {
  onHurtSource(e, opportunity, dmgType, dmgCount) {
    if (opportunity !== e.p.opportunity || !matches(e.p.source, dmgType) || !matches(e.p.aimedAt, dmgCount)) return;
    for (const soldier of chosen(e)) give(e, soldier);
    if (e.p.isOnce) e.removeSelf();
  },
};

/** After a blow that kills, that is critical, that meets somebody with a buff …, the bearer or who was struck gets buffs. */
export const effectentitystatus: EffectKind<'status'> = {
  onBlow(e, moment, status, hit) {
    const { wanted } = e.p;
    if (moment !== e.p.moment) return;
    const has = () => hit.buff.getBuffEntityList().some(buff => buff.getBuffID() === wanted);
    if (moment === BLOW.HAS_BUFF ? !has() : moment === BLOW.HAS_NO_BUFF ? has() : status !== wanted) return;
    if (give(e, e.p.isForStruck ? hit : e.soldier)) e.buff.chekShowArtifactSuitIcon();
    if (e.p.isBuffEnded) e.buff.removeSelf();
  },
};

/** What a condition measures of a fighter. */
function measure(soldier: basesoldier, what: number): number {
  if (what === MEASURE.LIFE) return soldier.getCurHp() / soldier.getTotalHp();
  if (what === MEASURE.ENERGY) return soldier.getEnergy();
  return what === MEASURE.STANDING ? soldier.battle.soldierList.filter(one => !one.isDead).length : 0;
}

function meets({ p }: effectentity<'passive'>, soldier: basesoldier): boolean {
  const value = measure(soldier, p.measure);
  const threshold = p.measure === MEASURE.LIFE ? p.threshold / 10000 : p.threshold;
  if (p.test === TEST.ABOVE) return value > threshold;
  if (p.test === TEST.BELOW) return value < threshold;
  if (p.test === TEST.EQUAL) return value === threshold;
  return p.test === TEST.AT_LEAST ? value >= threshold : p.test === TEST.AT_MOST && value <= threshold;
}

function isMet(e: effectentity<'passive'>, positions: readonly number[]): boolean {
  const { battle, soldier } = e;
  const { subject } = e.p;
  const meetsIt = (one: basesoldier | undefined) => !!one && meets(e, one);
  if (subject === SUBJECT.NOBODY) return true;
  if (subject === SUBJECT.BEARER) return meets(e, soldier);
  if (subject === SUBJECT.TARGET) return positions.map(pos => battle.getSoldierByBattlePos(pos)).some(one => !one?.isDead && meetsIt(one));
  const side = subject === SUBJECT.ALLY ? soldier.side : subject === SUBJECT.FOE ? soldier.enemySide : 0;
  return battle.soldierList.some(one => one.side === side && meetsIt(one));
}

/** At an opportunity and under a condition, some fighters get buffs. */
export const effectentitypassive: EffectKind<'passive'> = {
  activePassive(e, opportunity, positions = []) {
    if (opportunity !== e.p.opportunity || !isMet(e, positions)) return;
    const results = chosen(e).map(target => give(e, target));
    if (results.some(Boolean)) e.buff.chekShowArtifactSuitIcon();
  },
};

// The buffs of one fighter: adds and removes them, answers for his states, and passes every hit and heal through them.
import { G_BATTLE_HUER_SOURCE, G_BATTLE_TYPE_TAB } from '../../rules/battle';
import { BUFF_TYPE, OPPORTUNITY, REPLACE_RULE, ROLE, STATE } from '../../rules/battleeffects';
import type { basesoldier } from './basesoldier';
import { buffentity } from './buffentity';
import type { SkillTargetData } from './cacudamage';
import { type effectentity, type Hook, hooksOf } from './effectentity';
import { type BuffRow, type Effect, tables } from './tables';

const { ACTS, IS_ACTED_UPON } = OPPORTUNITY.ignorebuff;
const NONE: readonly effectentity[] = [];
/** An empty list of effects for every hook; having all keys from the start keeps lookups fast. */
const NOBODY: Readonly<Record<Hook, readonly effectentity[]>> = {
  calcEffectDamage: NONE,
  checkEffectBySelf: NONE,
  checkEffectByAtker: NONE,
  calcShields: NONE,
  calcLockHpDamage: NONE,
  checkRemoveOpportunity: NONE,
  getCureResultValue: NONE,
  calcFinalDamage: NONE,
  getNeglectDefResult: NONE,
  holds: NONE,
  isIronWall: NONE,
  isImmunityByType: NONE,
  checkIgnoreBuffByBuff: NONE,
  checkIgnoreBuffByEffect: NONE,
  activePassive: NONE,
  onHurtTotal: NONE,
  onBlow: NONE,
  onHurtSource: NONE,
  onCure: NONE,
  onPersonCount: NONE,
};

export class buffpart {
  private list: buffentity[] = [];
  /** Effects by the hooks that they have, oldest first. The lists are replaced, never changed, so a loop over one may add and remove buffs. */
  private readonly byHook = { ...NOBODY };

  constructor(private readonly soldier: basesoldier) {}

  getBuffEntityList(): readonly buffentity[] {
    return this.list;
  }

  // ---- adding and removing ----

  trigBuff(id: number, level: number, atker: basesoldier, suit?: number) {
    let row = tables.buff(id, level);
    if (!row || this.soldier.isDead || this.soldier.battle.battleType === G_BATTLE_TYPE_TAB.BattleAuto) return;
    const old = this.list.findLast(buff => buff.getBuffID() === id);
    const arriving = row;
    if (old) {
      if (row.ReplaceRule === REPLACE_RULE.STACK) {
        const next = old.getBuffLevel() + 1;
        row = tables.buff(id, next > row.MaxAddTimes ? old.getBuffLevel() : next);
      } else if (row.ReplaceRule === REPLACE_RULE.FIRST || (row.ReplaceRule === REPLACE_RULE.HIGHER && old.getBuffLevel() >= level)) row = undefined;
      if (!row) return this.dispel(arriving);
      if (row.ReplaceRule <= REPLACE_RULE.NEWEST) this.end(old);
    }
    this.activeBuffEffect(row, atker, suit);
    this.dispel(row);
  }

  /** Removes the buffs that this one dispels. */
  private dispel(row: BuffRow) {
    if (row.DispelBufByFlag?.length && this.soldier.battle.dice.hits(row.dispelPct || 0)) for (const id of row.DispelBufByFlag) this.removeBuff(id);
  }

  private activeBuffEffect(row: BuffRow, atker: basesoldier, suit?: number) {
    const buff = new buffentity(row, this.soldier, atker, suit);
    if (buff.isImmunity || atker.buff.checkIgnoreBuffByBuff(buff, ACTS) || this.checkIgnoreBuffByBuff(buff, IS_ACTED_UPON)) return;
    if (row.round === 0) {
      buff.active();
      buff.destroy(false);
    } else this.add(buff);
  }

  /** Puts a buff in force, bypassing the rules for applying one. */
  add(buff: buffentity) {
    this.list = [...this.list, buff];
    for (const effect of buff.getEffectEntityList()) {
      for (const hook of hooksOf(effect.kind)) this.byHook[hook] = [...this.byHook[hook], effect];
    }
    buff.active();
  }

  /** The same for a buff that no table knows, made of these effects. */
  addMade(row: BuffRow, atker: basesoldier, effects: readonly Effect[]) {
    this.add(new buffentity(row, this.soldier, atker, 0, effects));
  }

  /** Takes an effect out of all lists. */
  forget(effect: effectentity) {
    for (const hook of hooksOf(effect.kind)) this.byHook[hook] = this.byHook[hook].filter(other => other !== effect);
  }

  /** Ends a buff, if it is still there. */
  end(buff: buffentity, silent = false) {
    if (!this.list.includes(buff)) return;
    this.list = this.list.filter(other => other !== buff);
    for (const effect of buff.getEffectEntityList()) this.forget(effect);
    buff.destroy(silent);
  }

  removeBuff(id: number) {
    const buff = this.list.find(other => other.getBuffID() === id);
    if (buff) this.end(buff);
  }

  /** Removes the buffs; lasting ones stay unless force. */
  clear(force: boolean) {
    for (const buff of this.list.toReversed()) if (force || buff.getBuffData().buffType !== BUFF_TYPE.LASTING) this.end(buff, true);
  }

  nextRound() {
    for (const buff of this.list.toReversed()) if (this.list.includes(buff) && buff.nextRound() <= 0) this.end(buff);
  }

  /** Applies the buffs with which the fighter enters. */
  checkTrigPassiveBuff() {
    for (const [id, level, suit] of this.soldier.takeStartBuffs()) if (id > 0) this.trigBuff(id, level, this.soldier, suit);
  }

  // ---- asking the effects ----

  private answering(hook: Hook): readonly effectentity[] {
    return this.byHook[hook];
  }

  /**
   * The effects with this hook, except the buffs and effects that a fighter of the hit disregards. The attacker is always asked, the defender only when given;
   * in a reaction to the attacker's own blow the attacker judges the buffs and the defender the effects.
   */
  private heeded(hook: Hook, atker: buffpart, defer?: buffpart, isReaction = false): readonly effectentity[] {
    const all = this.answering(hook);
    if (!all.length || !(atker.disregards() || defer?.disregards())) return all;
    const judged = new Map<buffentity, boolean>();
    const isPassed = (buff: buffentity) => atker.checkIgnoreBuffByBuff(buff, ACTS) || (!isReaction && !!defer?.checkIgnoreBuffByBuff(buff, IS_ACTED_UPON));
    return all.filter(effect => {
      if (!judged.has(effect.buff)) judged.set(effect.buff, isPassed(effect.buff));
      if (judged.get(effect.buff) || defer?.checkIgnoreBuffByEffect(effect, IS_ACTED_UPON)) return false;
      return isReaction || !atker.checkIgnoreBuffByEffect(effect, ACTS);
    });
  }

  private disregards() {
    return this.answering('checkIgnoreBuffByBuff').length > 0;
  }
  checkIgnoreBuffByBuff(buff: buffentity, opportunity: number): boolean {
    return this.answering('checkIgnoreBuffByBuff').some(effect => effect.kind.checkIgnoreBuffByBuff!(effect, buff, opportunity));
  }
  checkIgnoreBuffByEffect(other: effectentity, opportunity: number): boolean {
    return this.answering('checkIgnoreBuffByEffect').some(effect => effect.kind.checkIgnoreBuffByEffect!(effect, other, opportunity));
  }

  // ---- states ----

  private isHeld(state: number): boolean {
    return this.answering('holds').some(effect => effect.kind.holds!(effect, state));
  }
  /** Stunned or petrified: no turns. */
  isDizziness() {
    return this.isHeld(STATE.STUN) || this.isHeld(STATE.PETRIFY);
  }
  isSilence() {
    return this.isHeld(STATE.SILENCE);
  }
  isStopAng() {
    return this.isHeld(STATE.STOPANG);
  }
  /** Whether the fighter is confused; rolled anew at every call. */
  isChaos() {
    return this.answering('holds').length > 0 && !this.isImmunityByType(STATE.CHAOS) && this.isHeld(STATE.CHAOS);
  }
  /** Who taunts the fighter; the latest counts. */
  getTauntSoldier(): basesoldier | undefined {
    const taunt = this.answering('holds').findLast(effect => effect.kind.holds!(effect, STATE.TAUNT));
    return taunt && !this.isImmunityByType(STATE.TAUNT) ? taunt.atkSoldier : undefined;
  }
  isIronWall(atker: basesoldier): boolean {
    return this.answering('isIronWall').some(effect => effect.kind.isIronWall!(effect, atker));
  }
  isImmunityByType(type: number, atker?: basesoldier): boolean {
    const asked = atker ? this.heeded('isImmunityByType', atker.buff) : this.answering('isImmunityByType');
    return asked.some(effect => effect.kind.isImmunityByType!(effect, type));
  }

  // ---- passing a hit through the buffs ----

  /** The amount that is left of a hit (above 0) or heal (below 0) after all buffs of both sides. */
  checkBuffEffect(data: SkillTargetData): number {
    const { cacuData } = data;
    const atker = data.atker.buff;
    const test = Math.ceil(cacuData.dmg);
    let d = 0;
    let lock: effectentity | undefined;
    let isHeld = false;
    if (test > 0) {
      d = cacuData.dmg;
      for (const effect of this.heeded('calcEffectDamage', atker)) if (!effect.isEnded) d += effect.kind.calcEffectDamage!(effect, data);
      cacuData.dmg = d;
      if (data.dmgType !== G_BATTLE_HUER_SOURCE.BUFF) {
        for (const effect of atker.heeded('checkEffectByAtker', atker, this, true))
          if (!effect.isEnded) effect.kind.checkEffectByAtker!(effect, this.soldier, data);
        for (const effect of this.heeded('checkEffectBySelf', atker)) if (!effect.isEnded) effect.kind.checkEffectBySelf!(effect, data);
      }
      for (const effect of this.heeded('calcShields', atker).toReversed()) {
        if (d <= 0) break;
        if (!effect.isEnded) d += effect.kind.calcShields!(effect, d, data);
      }
      [lock] = this.heeded('calcLockHpDamage', atker);
      const less = lock ? lock.kind.calcLockHpDamage!(lock, d) : 0;
      isHeld = less !== 0;
      d += less;
    } else if (test < 0) {
      d = test;
      for (const effect of this.heeded('getCureResultValue', atker)) d += effect.kind.getCureResultValue!(effect, d);
      d = Math.min(0, d);
    }
    cacuData.dmg = d;
    for (const effect of this.heeded('calcFinalDamage', atker, this)) if (!effect.isEnded) effect.kind.calcFinalDamage!(effect, data, ROLE.STRUCK);
    for (const effect of atker.heeded('calcFinalDamage', atker, atker)) if (!effect.isEnded) effect.kind.calcFinalDamage!(effect, data, ROLE.STRIKES);
    const final = Math.ceil(cacuData.dmg);
    if (!lock || final <= Math.ceil(d)) return final;
    // it has grown since the lock was asked: what that has left him stays, else this may be a killing blow only now
    return isHeld ? d : final + lock.kind.calcLockHpDamage!(lock, final);
  }

  /** What is left of a defence against the blows of this fighter. */
  getNeglectDefResult(defence: number, source: number): number {
    let left = defence;
    for (const effect of this.answering('getNeglectDefResult')) left = Math.max(0, left - effect.kind.getNeglectDefResult!(effect, defence, source));
    return left;
  }

  /** Shields left, for the bar. */
  getShields(): number {
    return this.answering('calcShields').reduce((sum, effect) => sum + effect.value, 0);
  }

  // ---- what happens around the fighter ----

  /** Runs the passive effects of an opportunity (OPPORTUNITY.passive); positions: of the fighter's targets. */
  activePassive(opportunity: number, positions?: readonly number[]) {
    for (const effect of this.answering('activePassive')) if (!effect.isEnded) effect.kind.activePassive!(effect, opportunity, positions);
  }

  /** Removes the buffs that have saved the fighter's life, at the end of a round: opportunity 1 before they count down, 2 after it. A buff's first such effect decides. */
  checkRemoveOpportunity(opportunity: number) {
    if (!this.answering('checkRemoveOpportunity').length) return;
    for (const buff of this.list.toReversed()) {
      const lock = buff.getEffectEntityList().find(effect => effect.kind.checkRemoveOpportunity);
      if (lock && !lock.isEnded) lock.kind.checkRemoveOpportunity!(lock, opportunity);
    }
  }

  /** Whether any effect has this hook. */
  hears(hook: Hook): boolean {
    return this.byHook[hook].length > 0;
  }
  /** Calls the active effects that have this hook, the newest first. */
  tell<K extends 'onHurtTotal' | 'onBlow' | 'onHurtSource' | 'onCure' | 'onPersonCount'>(hook: K, call: (effect: effectentity) => void) {
    const listening = this.answering(hook);
    for (let i = listening.length - 1; i >= 0; i--) if (listening[i].isActive) call(listening[i]);
  }
}

import { clientdb } from '../../../foundation/clientdb';
import { G_BATTLE_HUER_SOURCE } from '../../../rules/battle';
import { BUFF_TYPE, REPLACE_RULE } from '../../../rules/battleeffects';
import type { baseentity } from '../entities/baseentity';
import { basepart } from '../entities/basepart';
import type { DamageInfo } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { type GatherBuffRow, gatherbuffentity } from './gatherbuffentity';
import { gathereffectentityimmunity, gathereffectentitylockhp, gathereffectentityshields } from './guards';

const RULES: readonly number[] = Object.values(REPLACE_RULE);

function rowOf(buffID: number, level: number): GatherBuffRow | undefined {
  const row = clientdb.instance.getData('gatherbuff')[buffID]?.[level];
  return row && { ...row };
}

/** An entity's buffs: takes new ones, counts them down, and lets them work on every hit. */
export class buffpart extends basepart {
  /** The buffs, the oldest first. The list is replaced, never changed: buffs start and end others while it is being iterated. */
  private _buffEntityList: readonly gatherbuffentity[] = [];

  initPart(): void {}

  getBuffEntityList(): readonly gatherbuffentity[] {
    return this._buffEntityList;
  }

  // ---- buffs come ----

  /** Gives buffs as tables name them: "1103+1" is level 1 of buff 1103. */
  trigBuffs(references: readonly string[], source: baseentity): void {
    for (const reference of references) {
      const [buffID, level] = reference.split('+');
      this.trigBuff(Number(buffID), Number(level), source);
    }
  }

  trigBuff(buffID: number, level: number, source: baseentity): void {
    const asked = !this.bindEntity.isDead && rowOf(buffID, level);
    if (!asked) return;
    const old = RULES.includes(asked.ReplaceRule) ? this._buffEntityList.findLast(buff => buff.getBuffID() === buffID) : undefined;
    const row = old ? this.successor(old.getBuffData(), asked) : asked;
    if (old && row) this.end(old);
    if (row) this.activeBuffEffect(row, source);
    this.dispel(row ?? asked);
  }

  /** The row that replaces a buff when it is given again; undefined: the old one stays. */
  private successor(old: GatherBuffRow, asked: GatherBuffRow): GatherBuffRow | undefined {
    if (asked.ReplaceRule === REPLACE_RULE.STACK) {
      const next = rowOf(old.buffID, old.level < asked.MaxAddTimes ? old.level + 1 : old.level);
      return next && { ...next, addCount: (old.addCount ?? 0) + 1 };
    }
    const replaces = asked.ReplaceRule === REPLACE_RULE.NEWEST || (asked.ReplaceRule === REPLACE_RULE.HIGHER && asked.level > old.level);
    return replaces ? asked : undefined;
  }

  private dispel({ DispelBufByFlag, dispelPct }: GatherBuffRow): void {
    if (!DispelBufByFlag.length || !gathermanager.instance.isChanceHitRand(dispelPct)) return;
    for (const buffID of DispelBufByFlag) this.removeBuff(buffID);
  }

  activeBuffEffect(row: GatherBuffRow, source: baseentity): void {
    const buff = new gatherbuffentity(row, this.bindEntity, source);
    if (buff.isImmunity()) return;
    const isInstant = buff.getTime() === 0;
    if (!isInstant) this._buffEntityList = [...this._buffEntityList, buff];
    buff.active();
    if (isInstant) buff.destroy();
  }

  // ---- buffs go ----

  override onTimer(dt: number): void {
    const buffs = this._buffEntityList;
    for (let i = buffs.length - 1; i >= 0; i--) if (buffs[i].onTimer(dt) <= 0) this.end(buffs[i]);
  }

  /** Ends the oldest buff of that id. */
  removeBuff(buffID: number): void {
    const buff = this._buffEntityList.find(one => one.getBuffID() === buffID);
    if (buff) this.end(buff);
  }

  /** Ends the buffs without giving their follow-up buffs. The lasting ones stay, unless `all` is 1. */
  clear(all = 0): void {
    for (const buff of this._buffEntityList.toReversed()) if (all === 1 || buff.getBuffData().buffType !== BUFF_TYPE.LASTING) this.end(buff, true);
  }

  private end(buff: gatherbuffentity, withoutEndBuffs = false): void {
    if (!buff.isActive) return;
    this._buffEntityList = this._buffEntityList.filter(other => other !== buff);
    buff.destroy(withoutEndBuffs);
  }

  // ---- a hit ----

  /** The damage that is left of a hit on the owner. Each step sees in hit.dmg what the earlier ones have left. */
  checkBuffEffect(hit: DamageInfo): number {
    if (hit.dmg > 0) {
      hit.dmg += this.calcEffectDamage(hit);
      if (hit.dmgType !== G_BATTLE_HUER_SOURCE.BUFF) {
        hit.atker.buffPart.checkEffectByAtker(this.bindEntity, hit);
        this.checkEffectBySelf(hit);
      }
      hit.dmg += this.calcShields(hit);
      hit.dmg += this.calcLockHpDamage(hit);
    }
    return Math.ceil(hit.dmg);
  }

  calcEffectDamage(hit: DamageInfo): number {
    let change = 0;
    for (const buff of this._buffEntityList) for (const effect of buff.getEffectEntityList()) change += effect.calcEffectDamage(hit);
    return change;
  }

  checkEffectByAtker(target: baseentity, hit: DamageInfo): void {
    for (const buff of this._buffEntityList) for (const effect of buff.getEffectEntityList()) effect.checkEffectByAtker(target, hit);
  }

  checkEffectBySelf(hit: DamageInfo): void {
    for (const buff of this._buffEntityList) for (const effect of buff.getEffectEntityList()) effect.checkEffectBySelf(hit);
  }

  /** What the shields take off the hit, the newest first. */
  calcShields(hit: DamageInfo): number {
    const buffs = this._buffEntityList;
    let change = 0;
    for (let i = buffs.length - 1; i >= 0; i--) {
      const effects = buffs[i].getEffectEntityList();
      for (let k = effects.length - 1; k >= 0; k--) {
        const effect = effects[k];
        if (effect instanceof gathereffectentityshields) change += effect.calcShields({ ...hit, dmg: hit.dmg + change });
      }
    }
    return change;
  }

  /** What a lock of life changes in a hit. Only the oldest lock counts. */
  calcLockHpDamage(hit: DamageInfo): number {
    for (const buff of this._buffEntityList)
      for (const effect of buff.getEffectEntityList()) if (effect instanceof gathereffectentitylockhp) return effect.calcLockHpDamage(hit);
    return 0;
  }

  /** Does the owner resist this type of effect (gatherdefine.IM_…)? From whom it comes makes no difference. */
  isImmunityByType(type: number, _attacker?: baseentity): boolean {
    for (const buff of this._buffEntityList)
      for (const effect of buff.getEffectEntityList()) if (effect instanceof gathereffectentityimmunity && effect.isImmunityByType(type)) return true;
    return false;
  }
}

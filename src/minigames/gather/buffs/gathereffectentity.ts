import { type EffectParams, effectReader } from '../../../battle/core/tables';
import type { RowOf } from '../../../foundation/clientdb';
import { G_BATTLE_HUER_SOURCE } from '../../../rules/battle';
import { GATHER_EFFECTS, type GatherEffectName } from '../../../rules/gatherbuffs';
import type { baseentity } from '../entities/baseentity';
import { type DamageInfo, FULL } from '../gatherdefine';
import type { GatherBuffRow, gatherbuffentity } from './gatherbuffentity';

export type GatherEffectRow = RowOf<'gathereffect'>;

export const readEffect = effectReader(GATHER_EFFECTS);

/** A share of something, in ten-thousandths, and a flat part: rounded up. */
export const share = (base: number, rate: number, flat = 0): number => Math.ceil((base * rate) / FULL + flat);

/** Does an effect for damage from this source apply to the hit? */
export const matches = (source: number, hit: DamageInfo): boolean => source === hit.dmgType || source === G_BATTLE_HUER_SOURCE.ALL;

/** Base of a buff's effects. Its owner (_defer) holds the buff, its source (_atker) gave it. */
export class gathereffectentity<K extends GatherEffectName = GatherEffectName> {
  /** Whether the owner resists this effect, which cancels the whole buff. */
  _isImmunity = false;
  /** Parameters by their names (GATHER_EFFECTS). */
  protected readonly p: EffectParams<typeof GATHER_EFFECTS>[K];

  constructor(
    protected readonly _buffEntity: gatherbuffentity,
    protected readonly _effectData: GatherEffectRow,
    protected readonly _defer: baseentity,
    protected readonly _atker: baseentity,
  ) {
    this.p = readEffect(_effectData)!.p as typeof this.p;
  }

  getBuffEntity(): gatherbuffentity {
    return this._buffEntity;
  }
  getBuffData(): GatherBuffRow {
    return this._buffEntity.getBuffData();
  }
  getBuffID(): number {
    return this._buffEntity.getBuffID();
  }
  getBuffLevel(): number {
    return this._buffEntity.getBuffLevel();
  }
  getGroupID(): number {
    return this._effectData.groupID;
  }
  getEffectID(): number {
    return this._effectData.effectID;
  }
  getDefer(): baseentity {
    return this._defer;
  }
  getAtker(): baseentity {
    return this._atker;
  }
  getTime(): number {
    return this._buffEntity.getTime();
  }

  /** Called when the buff starts. */
  active(): void {}
  /** Called when the buff ends. */
  destroy(): void {}
  /** Applies the effect once; the kinds that have one call it from active(). */
  update(): void {}
  /** By how much a hit on the owner changes. */
  calcEffectDamage(_hit: DamageInfo): number {
    return 0;
  }
  /** Called when the owner is hit. */
  checkEffectBySelf(_hit: DamageInfo): void {}
  /** Called when the owner hits somebody. */
  checkEffectByAtker(_target: baseentity, _hit: DamageInfo): void {}

  /** Ends the whole buff, when this effect is used up. */
  protected endBuff(): void {
    this._defer.buffPart.removeBuff(this.getBuffID());
  }
}

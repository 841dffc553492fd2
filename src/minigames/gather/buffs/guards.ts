// The effects that stand between an entity and a hit: stone and block, shields, the lock of life, immunity.
import { type DamageInfo, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, matches, share } from './gathereffectentity';

/** The look that is shown on an entity that resists a control effect. */
const RESISTED = 11120;

/** A state that the owner may resist. Stone and block change the hits that he takes; the others only last. */
export class gathereffectentitycontrol extends gathereffectentity {
  /** How many more hits are blocked; 0: without limit. */
  private blocksLeft = this.params.param5;

  constructor(...made: ConstructorParameters<typeof gathereffectentity>) {
    super(...made);
    this._isImmunity = this._defer.buffPart.isImmunityByType(this.params.param1, this._atker);
    if (this._isImmunity) this._buffEntity.showEftRes(RESISTED);
  }

  override calcEffectDamage(hit: DamageInfo): number {
    const type = this.params.param1;
    if (type !== gatherdefine.IM_PETRIFACTION && type !== gatherdefine.IM_BLOCK) return 0;
    if (hit.atker.buffPart.isImmunityByType(type)) return 0;
    return type === gatherdefine.IM_BLOCK ? this.block(hit) : this.stone(hit);
  }

  /** How being stone changes a hit: one kind of damage hurts less, another more. */
  private stone(hit: DamageInfo): number {
    const { param2: weakKind, param3: less, param4: strongKind, param5: more, param6: flat, param7: look } = this.params;
    const isWeak = matches(weakKind, hit);
    if (isWeak) this._buffEntity.showEftRes(look);
    if (matches(strongKind, hit)) return share(hit.dmg, more) + flat;
    return isWeak ? -share(hit.dmg, less) : 0;
  }

  private block(hit: DamageInfo): number {
    const { param2: kind, param3: less, param4: look } = this.params;
    if (!matches(kind, hit)) return 0;
    this._buffEntity.showEftRes(look);
    if (this.blocksLeft > 0 && --this.blocksLeft === 0) this.endBuff();
    return -share(hit.dmg, less);
  }
}

/** By chance a hit that would take the owner below a threshold leaves him at a floor. */
export class gathereffectentitylockhp extends gathereffectentity {
  calcLockHpDamage(hit: DamageInfo): number {
    const { param1: chance, param2: isFlat, param3: below, param4: isLastPoint, param5: floorRate, param6, param7, param8: look } = this.params;
    if (!gathermanager.instance.isChanceHitRand(chance)) return 0;
    const { hp, curHp } = this._defer.attrPart;
    const threshold = isFlat === 1 ? below : share(hp, below);
    if (curHp - hit.dmg >= threshold) return 0;
    const floor = isLastPoint === 1 ? 1 : share(hp, floorRate);
    if (param6 === 1 && param7 === 1) this.endBuff();
    this._buffEntity.showEftRes(look);
    return curHp - floor - hit.dmg;
  }
}

/** Takes damage in the owner's place until it is used up, and may heal him by a share of it. */
export class gathereffectentityshields extends gathereffectentity {
  private shield = 0;

  override active(): void {
    const { param1: flat, param2: of, param3: rate } = this.params;
    const bases = [0, this._defer.attrPart.hp, this._atker.attrPart.hp, this._atker.attrPart.atk];
    this.shield = share(bases[of] ?? 0, rate, flat);
  }

  /** The shield's change to a hit's damage: 0 or less. */
  calcShields(hit: DamageInfo): number {
    if (this.shield <= 0 || hit.dmg <= 0) return 0;
    const { param4: healRate, param5: endsBuff, param6: look } = this.params;
    const taken = Math.min(this.shield, hit.dmg);
    this.shield -= taken;
    const heal = share(taken, healRate);
    if (heal > 0) this._defer.addHp(heal, hit.atker);
    if (this.shield > 0) this._buffEntity.showEftRes(look);
    else {
      this._buffEntity.clearAnimEftList(look);
      if (endsBuff === 1) this.endBuff();
    }
    return -taken;
  }
}

/** Resists one type of effect, by chance. */
export class gathereffectentityimmunity extends gathereffectentity {
  isImmunityByType(type: number): boolean {
    const { param1: resisted, param2: chance } = this.params;
    return type === resisted && gathermanager.instance.isChanceHitRand(chance);
  }
}

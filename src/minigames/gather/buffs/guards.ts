// The effects that stand between an entity and a hit: stone and block, shields, the lock of life, immunity.
import { LOCK_END, OF } from '../../../rules/battleeffects';
import { type DamageInfo, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, matches, share } from './gathereffectentity';

/** The look that is shown on an entity that resists a control effect. */
const RESISTED = 11120;

/** A state that the owner may resist. Stone and block change the hits that he takes; the others only last. */
export class gathereffectentitycontrol extends gathereffectentity<'control'> {
  /** How many more hits are blocked; 0: without limit. */
  private blocksLeft = this.p.blocks;

  constructor(...made: ConstructorParameters<typeof gathereffectentity>) {
    super(...made);
    this._isImmunity = this._defer.buffPart.isImmunityByType(this.p.state, this._atker);
    if (this._isImmunity) this._buffEntity.showEftRes(RESISTED);
  }

  override calcEffectDamage(hit: DamageInfo): number {
    const { state } = this.p;
    if (state !== gatherdefine.IM_PETRIFACTION && state !== gatherdefine.IM_BLOCK) return 0;
    if (hit.atker.buffPart.isImmunityByType(state)) return 0;
    return state === gatherdefine.IM_BLOCK ? this.block(hit) : this.stone(hit);
  }

  /** How being stone changes a hit: damage of one source hurts less, of another more. */
  private stone(hit: DamageInfo): number {
    const { source, lessRate, moreSource, moreRate, moreFlat, stoneLook } = this.p;
    const isLess = matches(source, hit);
    if (isLess) this._buffEntity.showEftRes(stoneLook);
    if (matches(moreSource, hit)) return share(hit.dmg, moreRate) + moreFlat;
    return isLess ? -share(hit.dmg, lessRate) : 0;
  }

  private block(hit: DamageInfo): number {
    const { source, lessRate, blockLook } = this.p;
    if (!matches(source, hit)) return 0;
    this._buffEntity.showEftRes(blockLook);
    if (this.blocksLeft > 0 && --this.blocksLeft === 0) this.endBuff();
    return -share(hit.dmg, lessRate);
  }
}

/** By chance a hit that would take the owner below a threshold leaves him a fixed rest. */
export class gathereffectentitylockhp extends gathereffectentity<'lockhp'> {
  calcLockHpDamage(hit: DamageInfo): number {
    const { chance, isFlat, threshold, isLastPoint, restRate, isUsedUp, endsAt, look } = this.p;
    if (!gathermanager.instance.isChanceHitRand(chance)) return 0;
    const { hp, curHp } = this._defer.attrPart;
    if (curHp - hit.dmg >= (isFlat ? threshold : share(hp, threshold))) return 0;
    const rest = isLastPoint ? 1 : share(hp, restRate);
    if (isUsedUp && endsAt === LOCK_END.AT_ONCE) this.endBuff();
    this._buffEntity.showEftRes(look);
    return curHp - rest - hit.dmg;
  }
}

/** Takes damage in the owner's place until it is used up, and may heal him by a share of it. */
export class gathereffectentityshields extends gathereffectentity<'shields'> {
  private shield = 0;

  override active(): void {
    const { flat, of, rate } = this.p;
    const { FULL, CASTERS_FULL, CASTERS_ATTACK } = OF.shields;
    const { hp, atk } = this._atker.attrPart;
    const base = of === FULL ? this._defer.attrPart.hp : of === CASTERS_FULL ? hp : of === CASTERS_ATTACK ? atk : 0;
    this.shield = share(base, rate, flat);
  }

  /** The shield's change to a hit's damage: 0 or less. */
  calcShields(hit: DamageInfo): number {
    if (this.shield <= 0 || hit.dmg <= 0) return 0;
    const { healRate, isBuffEnded, look } = this.p;
    const taken = Math.min(this.shield, hit.dmg);
    this.shield -= taken;
    const heal = share(taken, healRate);
    if (heal > 0) this._defer.addHp(heal, hit.atker);
    if (this.shield > 0) this._buffEntity.showEftRes(look);
    else {
      this._buffEntity.clearAnimEftList(look);
      if (isBuffEnded) this.endBuff();
    }
    return -taken;
  }
}

/** Resists one type of effect, by chance. */
export class gathereffectentityimmunity extends gathereffectentity<'immunity'> {
  isImmunityByType(type: number): boolean {
    return type === this.p.against && gathermanager.instance.isChanceHitRand(this.p.chance);
  }
}

// The effects that answer a hit, dealt or taken: life stolen, damage sent back, extra damage, further buffs.
import { OF, RECEIVER } from '../../../rules/battleeffects';
import type { baseentity } from '../entities/baseentity';
import { type DamageInfo, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, matches, share } from './gathereffectentity';

/** Whether an entity resists damage by a share of its life. Every call rolls anew. */
const resistsShares = (entity: baseentity) => entity.buffPart.isImmunityByType(gatherdefine.IM_PERHP);

/** Heals the owner at every hit that he deals. */
export class gathereffectentitygetblood extends gathereffectentity<'getblood'> {
  override checkEffectByAtker(_target: baseentity, hit: DamageInfo): void {
    const { of, flat, rate } = this.p;
    const { BLOW, ATTACK, FULL } = OF.getblood;
    const { atk, hp } = this._defer.attrPart;
    const amount = share(of === BLOW ? hit.dmg : of === ATTACK ? atk : of === FULL ? hp : 0, rate, flat);
    if (amount > 0) this._defer.addHp(amount, hit.atker);
  }
}

/** By chance hurts whoever hits the owner: by a share of the hit, and by one of the owner's own strength. He has one defence, which both kinds mean. */
export class gathereffectentitybounce extends gathereffectentity<'bounce'> {
  override checkEffectBySelf(hit: DamageInfo): void {
    const { source, flat, rate, stat, statFlat, statRate, look, chance } = this.p;
    if (!matches(source, hit)) return;
    const { OUTER_DEFENCE, INNER_DEFENCE, ATTACK, FULL } = OF.bounce;
    const { def, atk, hp } = this._defer.attrPart;
    const base = stat === OUTER_DEFENCE || stat === INNER_DEFENCE ? def : stat === ATTACK ? atk : stat === FULL ? hp : 0;
    const own = share(base, statRate, statFlat);
    const amount = resistsShares(hit.atker) ? own : own + share(hit.dmg, rate, flat);
    if (!gathermanager.instance.isChanceHitRand(chance) || amount <= 0) return;
    hit.atker.addHp(-amount, hit.atker);
    this._buffEntity.showEftRes(look);
  }
}

const ADDED = OF.added;

/** Extra damage: once at the start, or with every hit that the owner takes or deals. */
export class gathereffectentityadded extends gathereffectentity<'added'> {
  override active(): void {
    if (this.p.isAtOnce) this.update();
  }

  override update(): void {
    const { of, rate, flat, look, capOf } = this.p;
    if (of === ADDED.TAKEN || of === ADDED.DEALT) return;
    const { hp, curHp } = this._defer.attrPart;
    const whole = of !== ADDED.CASTERS_ATTACK && resistsShares(this._defer) ? flat : share(of === ADDED.LOST ? hp - curHp : this.base(of), rate, flat);
    const amount = this.capped(whole, capOf === ADDED.PRESENT ? ADDED.FULL : capOf);
    if (amount <= 0) return;
    this._buffEntity.showEftRes(look);
    this._defer.addHp(-amount, this._atker);
  }

  override checkEffectBySelf(hit: DamageInfo): void {
    if (this.p.of === ADDED.TAKEN) this.addTo(hit, this._defer);
  }

  override checkEffectByAtker(target: baseentity, hit: DamageInfo): void {
    if (this.p.of === ADDED.DEALT) this.addTo(hit, target);
  }

  private addTo(hit: DamageInfo, victim: baseentity): void {
    const { rate, flat, capOf } = this.p;
    victim.addHp(-this.capped(share(hit.dmg, rate, flat), capOf), hit.atker);
  }

  private capped(amount: number, of: number): number {
    if (of <= 0) return amount;
    const { flat, capRate } = this.p;
    return Math.min(amount, of !== ADDED.CASTERS_ATTACK && resistsShares(this._defer) ? flat : share(this.base(of), capRate));
  }

  private base(of: number): number {
    if (of === ADDED.FULL) return this._defer.attrPart.hp;
    if (of === ADDED.PRESENT) return this._defer.attrPart.curHp;
    return of === ADDED.CASTERS_ATTACK ? this._atker.attrPart.atk : this._atker.attrPart.hp;
  }
}

/** By chance a hit on the owner gives buffs, to him or to the attacker. */
export class gathereffectentitybyatkadd extends gathereffectentity<'byatkadd'> {
  override checkEffectBySelf({ atker }: DamageInfo): void {
    const { receiver, chance, buffs } = this.p;
    if (!gathermanager.instance.isChanceHitRand(chance)) return;
    const [target, source] = receiver === RECEIVER.byatkadd.BEARER ? [this._defer, atker] : [atker, this._defer];
    for (const [id, level] of buffs) target.buffPart.trigBuff(id, level, source);
  }
}

// The effects that answer a hit, dealt or taken: life stolen, damage sent back, extra damage, further buffs.
import type { baseentity } from '../entities/baseentity';
import { type DamageInfo, gatherdefine } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, matches, share } from './gathereffectentity';

/** Whether an entity resists damage by a share of its life. Every call rolls anew. */
const resistsShares = (entity: baseentity) => entity.buffPart.isImmunityByType(gatherdefine.IM_PERHP);

/** Heals the owner at every hit that he deals, by a share of what param1 names: 1 the hit, 2 his attack, 3 his whole life. */
export class gathereffectentitygetblood extends gathereffectentity {
  override checkEffectByAtker(_target: baseentity, hit: DamageInfo): void {
    const { param1: of, param2: flat, param3: rate } = this.params;
    const { atk, hp } = this._defer.attrPart;
    const amount = share([0, hit.dmg, atk, hp][of] ?? 0, rate, flat);
    if (amount > 0) this._defer.addHp(amount, hit.atker);
  }
}

/** By chance hurts whoever hits the owner: by a share of the hit, and by one of what param4 names: 1 or 2 the owner's defence, 3 his attack, 4 his whole life. */
export class gathereffectentitybounce extends gathereffectentity {
  override checkEffectBySelf(hit: DamageInfo): void {
    const { param1: kind, param2: flat, param3: rate, param4: of, param5: ownFlat, param6: ownRate, param7: look, param8: chance } = this.params;
    if (!matches(kind, hit)) return;
    const { def, atk, hp } = this._defer.attrPart;
    const own = share([0, def, def, atk, hp][of] ?? 0, ownRate, ownFlat);
    const amount = resistsShares(hit.atker) ? own : own + share(hit.dmg, rate, flat);
    if (!gathermanager.instance.isChanceHitRand(chance) || amount <= 0) return;
    hit.atker.addHp(-amount, hit.atker);
    this._buffEntity.showEftRes(look);
  }
}

/** What extra damage is a share of: the owner's life, the source's attack, or a hit. Any other number stands for the source's whole life. */
const OF = { wholeLife: 1, life: 2, attack: 3, hitTaken: 4, hitDealt: 6, lostLife: 7 } as const;

/** Extra damage: once at the start, or with every hit that the owner takes or deals. */
export class gathereffectentityadded extends gathereffectentity {
  override active(): void {
    if (this.params.param7 === 1) this.update();
  }

  override update(): void {
    const { param1: of, param2: rate, param3: flat, param4: look, param5: capOf } = this.params;
    if (of === OF.hitTaken || of === OF.hitDealt) return;
    const { hp, curHp } = this._defer.attrPart;
    const whole = of !== OF.attack && resistsShares(this._defer) ? flat : share(of === OF.lostLife ? hp - curHp : this.base(of), rate, flat);
    const amount = this.capped(whole, capOf === OF.life ? OF.wholeLife : capOf);
    if (amount <= 0) return;
    this._buffEntity.showEftRes(look);
    this._defer.addHp(-amount, this._atker);
  }

  override checkEffectBySelf(hit: DamageInfo): void {
    if (this.params.param1 === OF.hitTaken) this.addTo(hit, this._defer);
  }

  override checkEffectByAtker(target: baseentity, hit: DamageInfo): void {
    if (this.params.param1 === OF.hitDealt) this.addTo(hit, target);
  }

  private addTo(hit: DamageInfo, victim: baseentity): void {
    const { param2: rate, param3: flat, param5: capOf } = this.params;
    victim.addHp(-this.capped(share(hit.dmg, rate, flat), capOf), hit.atker);
  }

  private capped(amount: number, of: number): number {
    if (of <= 0) return amount;
    const { param3: flat, param6: rate } = this.params;
    return Math.min(amount, of !== OF.attack && resistsShares(this._defer) ? flat : share(this.base(of), rate));
  }

  private base(of: number): number {
    if (of === OF.wholeLife) return this._defer.attrPart.hp;
    if (of === OF.life) return this._defer.attrPart.curHp;
    return of === OF.attack ? this._atker.attrPart.atk : this._atker.attrPart.hp;
  }
}

/** By chance a hit on the owner gives buffs: to him if param1 is 1, else to the attacker. param3 lists them: "2202+1;2203+1". */
export class gathereffectentitybyatkadd extends gathereffectentity {
  override checkEffectBySelf({ atker }: DamageInfo): void {
    const { param1: toOwner, param2: chance } = this.params;
    if (!gathermanager.instance.isChanceHitRand(chance)) return;
    const buffs = this._effectData.param3.split(';');
    if (toOwner === 1) this._defer.buffPart.trigBuffs(buffs, atker);
    else atker.buffPart.trigBuffs(buffs, this._defer);
  }
}

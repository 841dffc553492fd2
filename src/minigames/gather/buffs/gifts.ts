// The effects that give something when their buff starts: an attribute, life, experience, gold.
import { getRandomNum } from '../../../foundation/dice';
import { OF } from '../../../rules/battleeffects';
import { FULL } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, share } from './gathereffectentity';

/** Adds an amount between two bounds to one attribute, and may take it back at the end. */
export class gathereffectentityattr extends gathereffectentity<'attr'> {
  private value = 0;

  override active(): void {
    const { attribute, least, most } = this.p;
    this.value = getRandomNum(least, most);
    this._defer.attrPart.addAttr(attribute, this.value);
  }

  override destroy(): void {
    if (this.p.isTakenBack && !this._defer.isDead) this._defer.attrPart.addAttr(this.p.attribute, -this.value);
  }
}

/** Heals the owner. */
export class gathereffectentitycure extends gathereffectentity<'cure'> {
  override active(): void {
    this.update();
  }

  override update(): void {
    const { of, rate, flat } = this.p;
    const { hp, curHp } = this._defer.attrPart;
    const base = of === OF.cure.FULL ? hp : of === OF.cure.CASTERS_ATTACK ? this._atker.attrPart.atk : hp - curHp;
    const amount = share(base, rate, flat);
    if (amount > 0) this._defer.addHp(amount, this._atker);
  }
}

/** Gives experience for the run's levels. */
export class gathereffectentityexp extends gathereffectentity<'exp'> {
  override active(): void {
    const { amount } = this.p;
    const { expAdd } = this._defer.attrPart;
    gathermanager.instance.addExp(expAdd > 0 ? Math.floor(amount * (1 + expAdd / FULL)) : amount);
  }
}

/** Adds to the run's gold. */
export class gathereffectentitygold extends gathereffectentity<'gold'> {
  override active(): void {
    gathermanager.instance.addGold(this.p.amount);
  }
}

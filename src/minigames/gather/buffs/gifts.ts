// The effects that give something when their buff starts: an attribute, life, experience, gold.
import { commontool } from '../../../foundation/commontool';
import { FULL } from '../gatherdefine';
import { gathermanager } from '../gathermanager';
import { gathereffectentity, share } from './gathereffectentity';

/** Adds an amount between two bounds to one attribute, and may take it back at the end. */
export class gathereffectentityattr extends gathereffectentity {
  private value = 0;

  override active(): void {
    const { param1: attribute, param2: least, param3: most } = this.params;
    this.value = commontool.instance.getRandomNum(least, most);
    this._defer.attrPart.addAttr(attribute, this.value);
  }

  override destroy(): void {
    const { param1: attribute, param4: isTakenBack } = this.params;
    if (isTakenBack === 1 && !this._defer.isDead) this._defer.attrPart.addAttr(attribute, -this.value);
  }
}

/** Heals the owner by a share of what param1 names: 1 his whole life, 2 the source's attack, else the life that he lacks. */
export class gathereffectentitycure extends gathereffectentity {
  override active(): void {
    this.update();
  }

  override update(): void {
    const { param1: of, param2: rate, param3: flat } = this.params;
    const { hp, curHp } = this._defer.attrPart;
    const base = of === 1 ? hp : of === 2 ? this._atker.attrPart.atk : hp - curHp;
    const amount = share(base, rate, flat);
    if (amount > 0) this._defer.addHp(amount, this._atker);
  }
}

/** Gives experience for the run's levels. */
export class gathereffectentityexp extends gathereffectentity {
  override active(): void {
    const { param1: amount } = this.params;
    const { expAdd } = this._defer.attrPart;
    gathermanager.instance.addExp(expAdd > 0 ? Math.floor(amount * (1 + expAdd / FULL)) : amount);
  }
}

/** Adds to the run's gold. */
export class gathereffectentitygold extends gathereffectentity {
  override active(): void {
    gathermanager.instance.addGold(this.params.param1);
  }
}

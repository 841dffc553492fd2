import type { Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { OwnedSkill } from '../skills/gatherskillpool';
import type { gatherskillcard } from './gatherskillcard';

/** One of the hero's skills on its large card, which says what it does. */
export class skillinfotip extends basetip {
  card!: Part<gatherskillcard>;

  override receive(skill: OwnedSkill): void {
    this.card.show(skill);
    this.closeWith(this.card.btn_card);
  }
}

// The heroes' keepsakes: how far each has come.
import type { KeepsakeState } from '../../../content/protocol/SpecialEquip';
import type { ById } from '../../../content/records';
import { basemanager, single } from '../../foundation/basemanager';
import type { petdata } from '../../heroes/petdata';

const UNTOUCHED: KeepsakeState = { grade: 0, quality: 0, star: 0 };

export class specialequipmanager extends basemanager {
  static get instance(): specialequipmanager {
    return single(specialequipmanager);
  }

  /** By the hero's server id. */
  private states: ById<KeepsakeState | undefined> = {};

  setSpecialEquipDB(states: ById<KeepsakeState>): void {
    this.states = states;
  }
  updateSpecialEquipDB(states: ById<KeepsakeState>): void {
    Object.assign(this.states, states);
  }
  delSpecialEquipDB(heroID: number | string): void {
    this.states[heroID] = undefined;
  }

  /** Before a hero has awakened far enough, his keepsake is as good as new. */
  getSpecialEquip(hero: petdata): KeepsakeState {
    const { unlockSpecialEquipLv } = hero.getBase();
    const isOpen = unlockSpecialEquipLv > 0 && hero.getAwake() >= unlockSpecialEquipLv;
    return (isOpen && this.states[hero.getID()]) || UNTOUCHED;
  }
}

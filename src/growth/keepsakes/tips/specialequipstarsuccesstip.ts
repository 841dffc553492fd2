import { text } from '../../../foundation/clientdb';
import type { petdata } from '../../../heroes/petdata';
import { specialequipmanager } from '../specialequipmanager';
import { keepsakeresult } from './keepsakeresult';

/** What a star has brought, and the next change of a skill that lies ahead. */
export class specialequipstarsuccesstip extends keepsakeresult {
  override receive(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    const star = hero.getSpecialEquip().star - 1;
    const ahead = keepsakes.getNextSkillChange(hero);
    this.showStep(hero, keepsakes.getStarEffectData(hero, star), keepsakes.getStarEffectData(hero), ahead ? text('keepsakeNextSkillChange') + ahead.desc : '');
    this.specialequip_icon_1.setStar(star);
  }
}

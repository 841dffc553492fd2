/*
 * Shows a finished breakthrough by setting the effects of the quality before it against those of
 * the present one.
 */
import type { petdata } from '../../../heroes/petdata';
import { breakthroughText } from '../showing';
import { specialequipmanager } from '../specialequipmanager';
import { keepsakeresult } from './keepsakeresult';

/** What a breakthrough has brought. */
export class specialequipsurmountsuccesstip extends keepsakeresult {
  override receive(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    // The hero already has the new quality: at 3, the old effects and specialequip_icon_1 use 2.
    const quality = hero.getSpecialEquip().quality - 1;
    this.showStep(hero, keepsakes.getGradeEffectData(hero, undefined, quality), keepsakes.getGradeEffectData(hero), breakthroughText(hero, quality));
    this.specialequip_icon_1.setQuality(quality);
  }
}

/*
 * Shows the keepsake one quality further and offers the breakthrough to it. specialequipview picks
 * this page only while isMaxLevelAndQuality holds, so a row for the next quality exists then and
 * there is no branch for a last step.
 */
import type { Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import type { petdata } from '../../../heroes/petdata';
import { Server } from '../../../net/csdefmanager';
import type { pricebar } from '../../pieces/pricebar';
import type { c_specialequipicon } from '../c_specialequipicon';
import { breakthroughText } from '../showing';
import { specialequipmanager } from '../specialequipmanager';

/** The breakthrough of a keepsake that has reached its cap. */
export class layer_specialequipsurmount extends basecomponent {
  specialequip_icon_1!: Part<c_specialequipicon>;
  specialequip_icon_2!: Part<c_specialequipicon>;
  text_attr!: Part<Label>;
  price!: Part<pricebar>;

  updateData(hero: petdata): void {
    const { quality } = hero.getSpecialEquip();
    this.specialequip_icon_1.setData(hero);
    this.specialequip_icon_2.setData(hero);
    this.specialequip_icon_2.setQuality(quality + 1);
    // Names the rise of the cap, not the new cap: from 30 to 50 it says 20. A second line follows
    // if the next quality adds an attribute.
    this.text_attr.text = breakthroughText(hero, quality);
    // The price is null whenever no breakthrough is due; the empty list stands in for it.
    this.price.offer(text('keepsakeBreakthrough'), specialequipmanager.instance.getQualityPrice(hero) ?? [], () =>
      Server.SpecialEquip.brokenMirror(hero.getID()),
    );
  }
}

/*
 * Compares the attributes of the current grade with those of the next and offers the upgrade. The
 * price decides both halves: without one, no next values are shown and the bar gives its end text.
 * A keepsake at its cap with a breakthrough left normally gets the breakthrough page from
 * specialequipview instead.
 */
import type { Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import type { petdata } from '../../../heroes/petdata';
import { Server } from '../../../net/csdefmanager';
import { shorten } from '../../../widgets/popups/fittolist';
import type { changerows } from '../../pieces/changerows';
import type { pricebar } from '../../pieces/pricebar';
import type { c_specialequipicon } from '../c_specialequipicon';
import { byType } from '../showing';
import { specialequipmanager } from '../specialequipmanager';

/** The next grade of a keepsake. */
export class layer_specialequipupgrade extends basecomponent {
  specialequip_icon_1!: Part<c_specialequipicon>;
  well!: Part<Sprite>;
  changes!: Part<changerows>;
  price!: Part<pricebar>;

  updateData(hero: petdata): void {
    const keepsakes = specialequipmanager.instance;
    // Null at the cap of the current quality: with a cap of 30, grade 29 is priced from row 30,
    // and grade 30 has no price.
    const price = keepsakes.getGradePrice(hero);
    // No quality is passed, so both grades are worked out at the keepsake's present quality.
    const attrAt = (more: number) => byType(keepsakes.getGradeEffectData(hero, hero.getSpecialEquip().grade + more));
    this.specialequip_icon_1.setData(hero);
    this.changes.show(attrAt(0), price ? attrAt(1) : undefined);
    // Comes after show, so that spare is read once the rows are filled.
    shorten(this.changes.spare, this.changes.node, this.well.node);
    if (price) this.price.offer(text('upgradeTab'), price, () => Server.SpecialEquip.intensify(hero.getID()));
    else this.price.showEnd(text('keepsakeHighestLevelReached'));
  }
}

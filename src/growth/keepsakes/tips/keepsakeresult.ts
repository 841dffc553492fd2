import type { Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { petdata } from '../../../heroes/petdata';
import type { Effect } from '../../../rules/effects';
import { celebrate } from '../../../widgets/celebrate';
import type { changerows } from '../../pieces/changerows';
import type { c_specialequipicon } from '../c_specialequipicon';
import { colourOf } from '../pieces/c_specialequipicon2';
import { byType } from '../showing';

/** Base of the pop-ups that show a keepsake before and after a star or a breakthrough. */
export abstract class keepsakeresult extends basetip {
  specialequip_icon_1!: Part<c_specialequipicon>;
  specialequip_icon_2!: Part<c_specialequipicon>;
  changes!: Part<changerows>;
  text_more!: Part<Label>;

  private quality = 0;

  /** Both icons show the keepsake as it is; the pop-up then sets the first one back. */
  protected showStep(hero: petdata, before: Effect[], after: Effect[], more: string): void {
    this.quality = hero.getSpecialEquip().quality;
    this.specialequip_icon_1.setData(hero);
    this.specialequip_icon_2.setData(hero);
    this.changes.show(byType(before), byType(after));
    this.text_more.text = more;
  }

  override showOver(): void {
    celebrate(this.specialequip_icon_2.img_icon.node, { quality: colourOf(this.quality) + 1 });
  }
}

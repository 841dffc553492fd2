/*
 * Sets a weapon's tempering before one step against that after it. The weapon must already carry
 * its new level when it is passed in, because the old one is worked out by taking 1 away. The
 * celebration follows in showOver, on the painting of the stand that was filled before.
 */
import type { Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { WEAPON_QUALITY } from '../../../rules/weapons';
import { celebrate } from '../../../widgets/celebrate';
import type { changerows } from '../../pieces/changerows';
import type { shenbingdata } from '../shenbingdata';
import type { weaponstand } from '../weaponstand';

/** What a tempering has brought. */
export class tip_shenbing_quenchsuccess extends basetip {
  stand!: Part<weaponstand>;
  text_curlv!: Part<Label>;
  text_nextlv!: Part<Label>;
  changes!: Part<changerows>;

  override receive(weapon: shenbingdata): void {
    // At level 5 the labels show 4 and 5, and the rows compare the attributes of those two levels.
    // After a first tempering the old side asks for level 0.
    const level = weapon.quenchLevel;
    this.stand.show(weapon);
    this.text_curlv.text = text('temperLevel', level - 1);
    this.text_nextlv.text = String(level);
    this.changes.show(weapon.getQuenchAttrByLv(level - 1), weapon.getQuenchAttrByLv(level));
  }

  override showOver(): void {
    celebrate(this.stand.img_draw.node, { quality: WEAPON_QUALITY });
  }
}

/*
 * Sets a weapon's attributes and skill before a new star against those after it. The weapon must
 * already have the star when it is passed in, since the old side is found by taking 1 away. The
 * stand is filled on receipt and celebrated in showOver.
 */
import type { Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { WEAPON_QUALITY } from '../../../rules/weapons';
import { celebrate } from '../../../widgets/celebrate';
import type { changerows } from '../../pieces/changerows';
import type { starrow } from '../../pieces/starrow';
import type { shenbingdata } from '../shenbingdata';
import { showSkill } from '../showing';
import type { weaponstand } from '../weaponstand';

/** What a star has brought. */
export class tip_shenbing_starsuccess extends basetip {
  stand!: Part<weaponstand>;
  stars_cur!: Part<starrow>;
  stars_next!: Part<starrow>;
  changes!: Part<changerows>;
  node_cur!: Part<Node>;
  node_next!: Part<Node>;

  override receive(weapon: shenbingdata): void {
    // With 3 stars now, the left side shows 2 stars and the skill at 2, and the rows compare the
    // attributes at 2 and 3.
    const star = weapon.starLevel;
    this.stand.show(weapon);
    this.stars_cur.show(star - 1);
    this.stars_next.show(star);
    this.changes.show(weapon.getStarAttrByLv(star - 1), weapon.getStarAttrByLv(star));
    showSkill(this.node_cur, weapon, star - 1);
    // No star is passed here, since the weapon itself already stands at the new one.
    showSkill(this.node_next, weapon);
  }

  override showOver(): void {
    celebrate(this.stand.img_draw.node, { quality: WEAPON_QUALITY });
  }
}

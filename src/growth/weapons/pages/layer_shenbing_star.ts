/*
 * Shows a weapon's bonuses and skill before and after its next star, and offers that star for
 * spare copies of the same weapon. updateView draws everything from the weapon; the request notes
 * the weapon in asked, which the pop-up prepared in onLoad reads when the star event comes. At the
 * highest star a single skill sheet and an end message take the place of the pair and the price.
 */
import type { Node, Part, Sprite } from '../../../engine';
import { clientdb, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import type { pricebar } from '../../pieces/pricebar';
import { shenbingmanager } from '../shenbingmanager';
import { showSkill } from '../showing';
import type { weaponstand } from '../weaponstand';
import { compare, weaponpage } from './weaponpage';

/** The next star of a weapon, for spare ones of its kind. */
export class layer_shenbing_star extends weaponpage {
  node_pair!: Part<Node>;
  node_left!: Part<weaponstand>;
  node_right!: Part<weaponstand>;
  node_skill!: Part<Node>;
  node_nextskill!: Part<Node>;
  node_lastskill!: Part<Node>;
  arrow_skill!: Part<Sprite>;
  price!: Part<pricebar>;

  override onLoad(): void {
    super.onLoad();
    this.celebrateWith('prefab/shenbing/tip_shenbing_starsuccess', NET_EVT.SHENBING_STAR);
  }

  updateView(): void {
    const { weapon } = this;
    const star = weapon.starLevel;
    const hasNext = star < weapon.maxStarLevel;
    compare(this, weapon, hasNext ? { star: star + 1 } : undefined);
    this.changes.show(weapon.getStarAttrByLv(star), hasNext ? weapon.getStarAttrByLv(star + 1) : undefined);
    for (const node of [this.node_skill, this.node_nextskill, this.arrow_skill.node]) node.active = hasNext;
    this.node_lastskill.active = !hasNext;
    // The skill at the present star: on the first sheet of the pair, or on the wide one when no
    // star follows.
    showSkill(hasNext ? this.node_skill : this.node_lastskill, weapon);
    if (!hasNext) {
      this.price.showEnd(text('weaponAllStarsEarned'));
      return;
    }
    showSkill(this.node_nextskill, weapon, star + 1);
    const need = clientdb.instance.getShenbingStarCostNum(weapon.baseID, star);
    // Worn, locked or raised copies are not in this list, so they do not count towards the price
    // either.
    const spare = shenbingmanager.instance.getShenbingStarMaterialListByType(weapon.baseID, weapon.getID());
    // Server ids, each with an amount of 1. Only as many as needed are sent: with a need of 2 and
    // 3 spare copies, the third is kept.
    const materials = Object.fromEntries(spare.slice(0, need).map(copy => [copy.getID(), 1]));
    const request = () => Server.ShenBing.star((this.asked = weapon).getID(), materials);
    const canPay = () => {
      if (spare.length < need) tipsmanager.instance.refuse(text('notEnoughWeaponCopies'));
      return spare.length >= need;
    };
    this.price.offer(text('starUpWeapon'), [{ itemId: weapon.baseID, need, have: spare.length }], request, canPay);
  }
}

/*
 * Raises a weapon level by level and, at the level cap, offers the breakthrough to the next cap.
 * updateView picks one of three states from the level, the cap and the breakthroughs made:
 * enhance, break through, or fully enhanced. In each state the level line and the change rows are
 * drawn together, then the price bar gets the matching cost and request, or the end message.
 */
import type { Label, Node, Part } from '../../../engine';
import { clientdb, text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { type ByType, sumOf } from '../../../rules/effects';
import { celebrate } from '../../../widgets/celebrate';
import type { pricebar } from '../../pieces/pricebar';
import { showLevels, weaponpage } from './weaponpage';

/** The next level of a weapon or, at its cap, the breakthrough. */
export class layer_shenbing_upgrade extends weaponpage {
  node_lv!: Part<Node>;
  text_curlv!: Part<Label>;
  text_nextlv!: Part<Label>;
  text_maxlv!: Part<Label>;
  price!: Part<pricebar>;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.SHENBING_UPGRADE, () => celebrate(this.stand.img_draw.node, { quality: 4, words: text('enhanceSucceeded') }));
    this.addEvt(NET_EVT.SHENBING_BREAK, () => celebrate(this.stand.img_draw.node, { quality: 7, words: text('weaponBreakthrough') }));
  }

  updateView(): void {
    const { weapon } = this;
    const { baseID, level, maxLevel, breakLevel, baseAttr } = weapon;
    const db = clientdb.instance;
    // Adds up what levels and breakthroughs give; the weapon's base attributes go to the change
    // rows on their own.
    const attrAt = (level: number, breaks: number) => sumOf(weapon.getStrongAttrByLv(level), weapon.getBreakAttrByLv(breaks));
    const show = (words?: string, next?: ByType) => {
      showLevels(this, text('weaponLevel', level, maxLevel), words);
      this.changes.show(attrAt(level, breakLevel), next, baseAttr);
    };
    this.stand.show(weapon);
    if (level < maxLevel) {
      show(text('weaponNextLevel', level + 1, maxLevel), attrAt(level + 1, breakLevel));
      this.price.offer(text('enhanceWeapon'), db.getShenbingStrongCost(level), () => Server.ShenBing.upgrade(weapon.getID()));
    } else if (breakLevel < weapon.maxBreakLevel) {
      // A breakthrough leaves the level alone, so only the breakthrough part of the bonuses
      // differs: at level 20 of 20 with 1 breakthrough, the rows compare 1 with 2 breakthroughs,
      // both at level 20.
      show(text('weaponNextLevelCap', level, db.getShenbingMaxStrongLevelByBreakLv(baseID, breakLevel + 1)), attrAt(level, breakLevel + 1));
      this.price.offer(text('weaponBreakthrough'), db.getShenbingBreakCost(baseID, breakLevel), () => Server.ShenBing.break(weapon.getID()));
    } else {
      // Without arguments there is no next step, and showLevels switches to its single label.
      show();
      this.price.showEnd(text('weaponFullyEnhanced'));
    }
  }
}

/*
 * Fills a page with everything about the weapon it is given and changes nothing. The weapon comes
 * as an argument of updatePage and is not kept, so each new state needs another call.
 */
import type { Label, Node, Part } from '../../../engine';
import { basepagecontent } from '../../../foundation/basepagecontent';
import { text } from '../../../foundation/clientdb';
import { listed } from '../../../rules/effects';
import { c_icon } from '../../../widgets/icons/c_icon';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { attrlines } from '../../pieces/attrlines';
import type { shenbingdata } from '../shenbingdata';
import { showSkill, showSlot } from '../showing';
import type { weaponstand } from '../weaponstand';

/** The read-only page with everything about a weapon. */
export class layer_shenbing_info extends basepagecontent {
  stand!: Part<weaponstand>;
  text_lv!: Part<Label>;
  attrs!: Part<attrlines>;
  node_skill!: Part<Node>;
  stones!: Part<hvlistview>;
  text_desc!: Part<Label>;

  override updatePage(weapon: shenbingdata): void {
    this.stand.show(weapon);
    this.text_lv.text = text('weaponLevel', weapon.level, weapon.maxLevel);
    // Turns the attribute data into a list first, as attrlines shows entries one by one.
    this.attrs.show(listed(weapon.getAttr()));
    showSkill(this.node_skill, weapon);
    // The weapon decides which slots appear; showSlot then fills an icon for each.
    this.stones.show(weapon.getShownSlots(), c_icon, showSlot);
    this.text_desc.text = weapon.getBase().desc;
  }
}

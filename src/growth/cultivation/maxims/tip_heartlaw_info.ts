/*
 * Fills the card with one Maxim in a single call of receive, then places it beside the touched
 * icon if a position came along.
 */
import type { Label, Part, Sprite } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { petmanager } from '../../../heroes/petmanager';
import { listed } from '../../../rules/effects';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { attrlines } from '../../pieces/attrlines';
import type { heartlawdata } from './heartlawdata';

/** The distance from the middle of the icon to the card. */
const CLEAR = 60;

/** The card of a Maxim, above or below the icon that was touched. */
export class tip_heartlaw_info extends basetip {
  node_info!: Part<Sprite>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_desc!: Part<Label>;
  base!: Part<attrlines>;
  text_effect!: Part<Label>;

  override isHideOtherTip = false;

  override receive({ curHeartlaw: maxim, pos }: { curHeartlaw: heartlawdata; pos?: { y: number } }): void {
    const { name, quality, desc, buffDesc } = maxim.base;
    const owner = petmanager.instance.getPetBySvrID(maxim.owner);
    this.setMaskUIOpacity(1);
    this.icon.setItem(maxim);
    this.icon.setNoClicking();
    // The owner's name is added only if a hero with that ID is found; otherwise the Maxim's name
    // stands alone.
    this.text_name.text = name + (owner ? text('maximOwner', owner.getBase().name) : '');
    this.text_name.color = qualityColour(quality);
    this.text_desc.text = desc;
    this.base.show(listed(maxim.baseAttr));
    this.text_effect.text = buffDesc || text('maximNoEffectInBattle');
    const { node } = this.node_info;
    // The card goes from the icon towards y = 0. With a height of 340 the distance is 340 / 2 + 60
    // = 230: an icon at 200 puts the card at -30, one at -200 puts it at 30. Without pos this line
    // does not move it.
    if (pos) node.y = pos.y + (pos.y > 0 ? -1 : 1) * (node.height / 2 + CLEAR);
  }
}

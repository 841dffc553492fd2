/*
 * Shows one Maxim as a choice for a target hero. show compares the Maxim's owner with that hero to
 * pick the wear button, the exchange button or the stamp. Both buttons run the callback of the
 * latest show, so the caller decides what following means.
 */
import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import type { petdata } from '../../../heroes/petdata';
import { petmanager } from '../../../heroes/petmanager';
import { listed } from '../../../rules/effects';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { attrText } from '../../pieces/attrlines';
import type { heartlawdata } from './heartlawdata';

/** A Maxim that a hero may follow: what its Points give, and who follows it now. */
export class cell_heartlaw_select extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_attrs!: Part<Label>;
  text_owner!: Part<Label>;
  btn_wear!: Part<Button>;
  btn_exchange!: Part<Button>;
  img_equiped!: Part<Sprite>;

  private follow = (): void => {};

  override onLoad(): void {
    super.onLoad();
    for (const button of [this.btn_wear, this.btn_exchange]) button.onClick(() => this.follow());
  }

  show(maxim: heartlawdata, target: petdata, follow: () => void): void {
    // Owner 0 stands for nobody; when no hero is found, the owner's line stays empty.
    const owner = petmanager.instance.getPetBySvrID(maxim.owner);
    const isHis = maxim.owner === target.getID();
    this.follow = follow;
    this.icon.setItem(maxim);
    this.text_name.text = maxim.base.name;
    this.text_name.color = qualityColour(maxim.quality, 'paper');
    // One bonus to a line, from the Points alone; the Maxim's own base values are not among them.
    this.text_attrs.text = listed(maxim.allPointAttr).map(attrText).join('\n');
    this.text_owner.text = owner ? text('usedBy', owner.getBase().name) : '';
    // For a target with id 7, owner 0 shows the wear button, owner 9 the exchange button and owner
    // 7 the stamp.
    this.btn_wear.node.active = !maxim.owner;
    this.btn_exchange.node.active = maxim.owner > 0 && !isHis;
    this.img_equiped.node.active = isHis;
  }
}

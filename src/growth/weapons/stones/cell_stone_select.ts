/*
 * Shows one kind of stone with its free count and offers to set it into the given slot. The click
 * handler is added once in onLoad and reads inlay at the click, so setData can fill the row again
 * by replacing that function.
 */
import type { Button, Label, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { StoneSlot } from '../shenbingdata';
import type { stonedata } from '../stonedata';

/** A stone that may be set into a place. */
export class cell_stone_select extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_attr!: Part<Label>;
  btn_use!: Part<Button>;
  img_used!: Part<Sprite>;

  private inlay = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_use.onClick(() => askServer(this.btn_use, this.inlay));
  }

  setData(stone: stonedata, { shenbing, posIndex, stoneId }: StoneSlot): void {
    this.icon.setItem(stone);
    this.icon.setCount(stone.getCount());
    this.text_name.text = stone.base.name;
    this.text_attr.text = stone.getAttrText();
    // Compares kinds, not single stones: a further copy of the kind in the slot counts as used,
    // too.
    this.img_used.node.active = stone.baseID === stoneId;
    this.btn_use.node.active = stone.baseID !== stoneId;
    this.inlay = () => Server.ShenBing.mosaic(shenbing.getID(), stone.baseID, posIndex);
  }
}

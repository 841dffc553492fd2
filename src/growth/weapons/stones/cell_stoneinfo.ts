/*
 * Draws one stone slot of a weapon and opens the tip that suits its state. setData keeps the slot,
 * and the click handler from onLoad reads it later, so a tap acts on the slot drawn last.
 */
import type { Button, Label, Node, Part, RichText } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { qualityColour } from '../../../foundation/qualitycolour';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { WEAPON_QUALITY } from '../../../rules/weapons';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { StoneSlot } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import { showSlot } from '../showing';
import { stonemanager } from '../stonemanager';

/** One place for a stone: locked, empty or filled. */
export class cell_stoneinfo extends basecomponent {
  btn_slot!: Part<Button>;
  text_pos!: Part<Label>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_attr!: Part<Label>;
  text_hint!: Part<RichText>;
  point!: Part<Node>;

  private slot!: StoneSlot;

  override onLoad(): void {
    super.onLoad();
    this.btn_slot.onClick(() => {
      const { unLock, stoneId } = this.slot;
      // A filled slot leads to the stone's details, an empty one to the chooser. A locked slot
      // does nothing.
      if (unLock) tipsmanager.instance.showTip(stoneId ? 'prefab/shenbing/tip_stone_info' : 'prefab/shenbing/tip_stone_select', this.slot);
    });
  }

  setData(slot: StoneSlot): void {
    // Made from the table only for its name and attributes; it is undefined if the id names no
    // kind.
    const stone = stonemanager.instance.createObjByID(slot.stoneId);
    // The colour goes into the text without its first character.
    const opensAt = text('opensAtTemper', qualityColour(WEAPON_QUALITY + slot.needQuenchLv, 'paper').slice(1), slot.needQuenchLv);
    this.slot = slot;
    showSlot(this.icon, slot);
    this.text_pos.text = String(slot.posIndex);
    this.text_name.text = stone?.base.name ?? '';
    this.text_attr.text = stone?.getAttrText() ?? '';
    // Three cases: a stone needs no hint, an open slot invites a tap, and a locked one names the
    // level at which it opens.
    this.text_hint.text = stone ? '' : slot.unLock ? text('tapToInlayStone') : opensAt;
    this.point.active = shenbingmanager.instance.hasBetterStone(slot);
  }
}

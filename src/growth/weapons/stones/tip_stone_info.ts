/*
 * Shows the stone in a slot and lets the player remove it or go on to the chooser. receive binds
 * the buttons to the slot it is given, and the tip closes once the server reports a stone set or
 * taken out.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { askServer } from '../../../net/waiting';
import { listed } from '../../../rules/effects';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { attrlines } from '../../pieces/attrlines';
import type { StoneSlot } from '../shenbingdata';
import { shenbingmanager } from '../shenbingmanager';
import { stonemanager } from '../stonemanager';

/** The stone in a place: take it out, or swap it. */
export class tip_stone_info extends basetip {
  btn_close!: Part<Button>;
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  attrs!: Part<attrlines>;
  btn_takeoff!: Part<Button>;
  btn_replace!: Part<Button>;
  point!: Part<Node>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.addEvt([NET_EVT.SHENBING_STONE_USE, NET_EVT.SHENBING_STONE_OFF], this.hide);
  }

  override receive(slot: StoneSlot): void {
    // Needs a slot that holds a known stone; cell_stoneinfo opens this tip only when stoneId is
    // set.
    const stone = stonemanager.instance.createObjByID(slot.stoneId)!;
    this.icon.setItem(stone);
    this.icon.setNoClicking();
    this.text_name.text = stone.base.name;
    this.attrs.show(listed(stone.getAttr()));
    this.btn_takeoff.onClick(() => askServer(this, () => Server.ShenBing.unmosaic(slot.shenbing.getID(), slot.posIndex)));
    this.btn_replace.onClick(() => tipsmanager.instance.showTip('prefab/shenbing/tip_stone_select', slot));
    this.keepDrawn(() => {
      // after a lost answer the stone may be gone
      if (slot.shenbing.stoneList[slot.posIndex].stoneId !== slot.stoneId) this.hide();
      else this.point.active = shenbingmanager.instance.hasBetterStone(slot);
    });
  }
}

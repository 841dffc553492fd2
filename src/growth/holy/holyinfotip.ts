/*
 * Shows one worn Chi and lets the player remove or swap it. The buttons don't close the pop-up
 * themselves: it hides on HOLY_USEHOLY, which Holy uses for wearing and taking off alike, or when
 * a redraw finds that the hero no longer wears the Chi.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { petdata } from '../../heroes/petdata';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import type { c_icon } from '../../widgets/icons/c_icon';
import type { attrlines } from '../pieces/attrlines';
import type { holydata } from './holydata';
import { holymanager } from './holymanager';

/** The Chi that a hero wears: take it off, or swap it. */
export class holyinfotip extends basetip {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;
  text_about!: Part<Label>;
  attrs!: Part<attrlines>;
  btn_close!: Part<Button>;
  btn_takeoff!: Part<Button>;
  btn_replace!: Part<Button>;
  point!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.HOLY_USEHOLY, this.hide);
  }

  override receive({ petData, holyData }: { petData: petdata; holyData: holydata }): void {
    const { name, instruction, type } = holyData.getBase();
    this.icon.setItem(holyData);
    this.icon.setNoClicking();
    this.text_name.text = name;
    this.text_about.text = instruction;
    this.attrs.show(holyData.getEffects());
    // Both buttons are bound here and not in onLoad, because they need the hero and the Chi that
    // were handed in.
    this.btn_takeoff.onClick(() => askServer(this, () => Server.Holy.takeOff(petData.getID(), holyData.getID())));
    this.btn_replace.onClick(() => tipsmanager.instance.showSelectHolyView(petData.getID(), type, true));
    this.keepDrawn(() => {
      this.point.active = holymanager.instance.isTypeHolyCanWear(petData, type);
      // The Chi is looked up again by server id. If it was deleted the owner is undefined, and if
      // it was taken off the owner is 0, so either way the ids differ and the pop-up hides.
      if (holymanager.instance.getHoly(holyData.getID())?.getOwner() !== petData.getID()) this.hide();
    });
  }
}

/*
 * Lists the invitation seats in a pop-up and leads from a tapped one to the pop-up where heroes
 * are chosen for it.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { petboxmanager } from '../petboxmanager';
import { selectedupcell } from './selectedupcell';

/** The pop-up that lists the invited heroes. */
export class petselectedupinfotip extends basetip {
  btn_close!: Part<Button>;
  lv_seats!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.keepDrawn(this.refresh);
  }
  private refresh(): void {
    this.lv_seats.show(petboxmanager.instance.getUpSlotInfo(), selectedupcell, (cell, seat, i) => {
      cell.setData(seat);
      // Passes the place in the list, from 0 on, and not the seat's ID: the other pop-up looks it
      // up in the same getUpSlotInfo list.
      cell.setClickFun(() => tipsmanager.instance.showTip('prefab/petbox/petselectedupselecttip', { seat: i }));
    });
  }
}

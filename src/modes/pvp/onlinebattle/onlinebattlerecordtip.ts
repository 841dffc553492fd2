/*
 * Asks the server for the past fights when the pop-up starts, then draws them. The reports don't
 * pass through here: they are stored in onlinebattlemanager, and `showRecord` reads them from
 * there.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { Server } from '../../../net/csdefmanager';
import { askThenDraw } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { onlinebattlemanager } from './onlinebattlemanager';
import { onlinebattlerecordcell } from './onlinebattlerecordcell';

/** The player's last fights in the Grand Meet, also those in which he was attacked. */
export class onlinebattlerecordtip extends basetip {
  lv_record!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_close!: Part<Button>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    askThenDraw(this, () => Server.OnlineBattle.record(), this.showRecord);
  }

  private showRecord(): void {
    const reports = onlinebattlemanager.instance.getOnlineBattleRecord();
    // Set at each drawing, so the notice goes away again once there are reports.
    this.node_none.active = !reports.length;
    this.lv_record.show(reports, onlinebattlerecordcell, (cell, report) => cell.setData(report));
    // Comes after `show`, so that the list has its new rows when the pop-up is fitted to it.
    fitToList(this, this.lv_record);
  }
}

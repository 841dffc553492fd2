/*
 * Shows the player's log in a pop-up. onLoad asks the server for it and passes updateView as the
 * step that draws.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { Server } from '../../../net/csdefmanager';
import { askThenDraw } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { bountymanager } from '../bountymanager';
import { bountyrecordcell } from './bountyrecordcell';

/** The log: who has robbed the player, and who has taken a robbed cart from him. */
export class bountyrecordtip extends basetip {
  btn_close!: Part<Button>;
  lv_cell!: Part<hvlistview>;
  node_none!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    askThenDraw(this, () => Server.Bounty.log(), this.updateView);
  }

  /**
   * Reads the lines from bountymanager, not from the answer, so they must be stored there before
   * this runs. With no lines the empty sign takes the list's place.
   */
  private updateView(): void {
    const lines = bountymanager.instance.getBountyRecordListData();
    this.node_none.active = !lines.length;
    this.lv_cell.show(lines, bountyrecordcell, (cell, line) => cell.setData(line));
    fitToList(this, this.lv_cell);
  }
}

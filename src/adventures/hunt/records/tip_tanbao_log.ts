/*
 * Asks the server for the hunt log and fills the list when the answer arrives. Rows appear in the
 * order in which the server sends them, with no sorting here.
 */
import type { HuntLog } from '../../../../content/protocol/TreasureHunt';
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { cell_tanbao_log } from './cell_tanbao_log';

/** The last stays of the player's teams, the newest first. */
export class tip_tanbao_log extends basetip {
  lv_log!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // Registered before the request below, so the answer finds its handler. The notice depends on
    // the answer's length, and the pop-up is fitted only after the list has its rows.
    this.addEvt(NET_EVT.TANBAO_LOG_QUERY, ({ data }: { data: HuntLog[] }) => {
      this.lv_log.show(data, cell_tanbao_log, (cell, entry) => cell.setData(entry));
      this.node_none.active = !data.length;
      fitToList(this, this.lv_log);
    });
    this.keepAsked(() => Server.TreasureHunt.log());
  }
}

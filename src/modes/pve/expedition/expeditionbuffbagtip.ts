/*
 * Shows the boons stored in the expedition record and redraws them when asked. It holds no list of
 * its own.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { expeditionbuffcell } from './expeditionbuffcell';
import { expeditionmanager } from './expeditionmanager';

/** The boons of this run, in the order in which they were taken. */
export class expeditionbuffbagtip extends basetip {
  btn_close!: Part<Button>;
  lv_boons!: Part<hvlistview>;
  node_none!: Part<Node>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    // buff holds only ids, and each cell looks up its own row. An empty array brings up the
    // message instead; the array itself must exist.
    const { buff } = expeditionmanager.instance.getExpeditionDB();
    this.node_none.active = !buff.length;
    this.lv_boons.show(buff, expeditionbuffcell, (cell, id) => cell.setData(id));
    // Comes after show, because the popup is fitted to the list and the list needs its cards
    // first.
    fitToList(this, this.lv_boons);
  }
}

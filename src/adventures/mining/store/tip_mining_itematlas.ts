/*
 * Lists the sets of finds, one strip for each. Drawing is kept apart in updateView, which onLoad
 * hands to keepDrawn and which asks the manager for the sets on each run instead of holding a
 * copy.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { miningmanager } from '../miningmanager';
import { cell_mining_itematlas } from './cell_mining_itematlas';

/** All sets of finds, with what the player has of each. */
export class tip_mining_itematlas extends basetip {
  btn_close!: Part<Button>;
  sv_cell!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    this.sv_cell.show(miningmanager.instance.getSets(), cell_mining_itematlas, (cell, set) => cell.setData(set));
  }
}

/*
 * Lists the Formations of the table for one team slot. receive takes the slot, the main one by
 * default, and passes it with each row's ID to a zhenfacell, which draws itself and sends the
 * choice.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { MAIN_SLOT } from '../../../rules/arrays';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { zhenfacell } from './zhenfacell';
import { zhenfamanager } from './zhenfamanager';

/** All Formations, to choose the one that a team carries. */
export class zhenfaselecttip extends basetip {
  btn_close!: Part<Button>;
  list!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  /** formationType: the team's slot. */
  override receive({ formationType = MAIN_SLOT }: { formationType?: number } = {}): void {
    // Drawing is handed over as a function, so each run reads the manager's state anew for the
    // same slot.
    this.keepDrawn(() => this.list.show(zhenfamanager.instance.getCfgList(), zhenfacell, (cell, { id }) => cell.setData(id, formationType)));
  }
}

/*
 * Lists the chance of each quality at the box's present level beside that at the next. showChances
 * pairs the two probShow arrays by position, fills one probcell per row and then fits the pop-up
 * to the list.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { petboxmanager } from '../petboxmanager';
import { probcell } from './probcell';

/** The chance of each quality, now and with the next level of the Card Box. These are the true odds. */
export class recruitprobtip extends basetip {
  btn_close!: Part<Button>;
  head_next!: Part<Label>;
  lv_prob!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }
  override start(): void {
    super.start();
    this.keepDrawn(this.showChances);
  }
  private showChances(): void {
    // Read before show fills the list, so that rows slide in on the first filling and not on later
    // redraws.
    const isFirst = !this.lv_prob.contentLength;
    const now = petboxmanager.instance.getRow()?.probShow ?? [];
    const next = petboxmanager.instance.getRow(1)?.probShow;
    this.head_next.node.active = !!next;
    // The quality is numbered before the filter, so a gap shifts nothing: now [6000, 4000, 0] and
    // next [5000, 4000, 1000] keep quality 3 with 0 and 1000. Without a next level, next stays
    // undefined instead of 0, which makes probcell hide that column.
    const rows = now.map((chance, i) => ({ quality: i + 1, chance, next: next && (next[i] ?? 0) })).filter(row => row.chance || row.next);
    this.lv_prob.show(rows, probcell, (cell, row, i) => {
      cell.setData(row);
      if (isFirst) cell.slideIn(i);
    });
    fitToList(this, this.lv_prob);
  }
}

/*
 * Draws one row for each login day of the event and sends the claim for a tapped row. The rows are
 * rebuilt from the event's cases and progress on every update, so the page keeps no state of its
 * own.
 */
import type { LoginDayRow, LoginDays } from '../../../content/events/ladders';
import { Server } from '../../net/csdefmanager';
import { activitycell2 } from '../pieces/activitycell2';
import { listpage } from '../pieces/eventpage';

/** Drop By, the ladder of login days. What has been claimed stands first. */
export class activity2 extends listpage<LoginDays, LoginDayRow> {
  override updateView(): void {
    const { id, cases, progress } = this.event;
    const { day = 0, take = [] } = progress;
    // The spread copies each row, so the added fields and the sort below leave the event's cases
    // as they were.
    const rows = cases.map(row => ({ ...row, prgNum: day, isDraw: take.includes(row.number) }));
    rows.sort((a, b) => Number(b.isDraw) - Number(a.isDraw) || a.number - b.number);
    this.lv_cell.show(rows, activitycell2, (cell, row) => cell.setData(row, () => Server.ActivityDaily.takeLoginGift(id, row.number)));
    // Claimed rows were sorted to the front, so their number is the place of the first unclaimed
    // one: with days 1 and 2 taken, the list opens after two rows.
    this.lv_cell.openAfter(take.length);
  }
}

import type { LoginDayRow, LoginDays } from '../../../content/events/ladders';
import type { Part } from '../../engine';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { eventpage } from '../pieces/eventpage';
import { activitycell2 } from './activitycell2';

/** The ladder of login days. What has been claimed stands first. */
export class activity2 extends eventpage<LoginDays, LoginDayRow> {
  lv_cell!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.redrawOn(NET_EVT.ACTIVITY_TAKE_LOGIN_GIFT);
  }

  override updateView(): void {
    const { id, cases, progress } = this.event;
    const { day = 0, take = [] } = progress;
    const rows = cases.map(row => ({ ...row, prgNum: day, isDraw: take.includes(row.number) }));
    rows.sort((a, b) => Number(b.isDraw) - Number(a.isDraw) || a.number - b.number);
    this.lv_cell.show(rows, activitycell2, (cell, row) => cell.setData(row, () => Server.ActivityDaily.takeLoginGift(id, row.number)));
  }
}

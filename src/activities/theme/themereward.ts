/*
 * Lists the theme week's tasks with progress and state. Table rows are joined with the player's
 * records by number_1, then sorted and shown in cells, whose claim sends the event's id and that
 * number to the server.
 */
import type { ThemeTaskRow } from '../../../content/events/ladders';
import { Server } from '../../net/csdefmanager';
import { TASK } from '../../rules/tasks';
import { activitymamanager } from '../activitymamanager';
import { activitycell2, allTasksFirst } from '../pieces/activitycell2';
import { readyFirst } from '../pieces/claimrow';
import { listpage } from '../pieces/eventpage';

/** The theme week's tasks. What can be claimed stands first, what is claimed last. */
export class themereward extends listpage<object, ThemeTaskRow> {
  updateView(): void {
    const { id, cases } = this.event;
    const tasks = activitymamanager.instance.getThemeDB()[id] ?? {};
    const rows = cases.map(row => {
      // A task without a record is open with an amount of 0.
      const { v = 0, s = TASK.OPEN } = tasks[row.number_1] ?? {};
      return { ...row, type: row.condType, prgNum: v, isDraw: s === TASK.TAKEN, state: s };
    });
    // Type decides just between rows that the two tests before it leave equal.
    rows.sort((a, b) => allTasksFirst(a, b) || readyFirst(a.state, b.state) || a.type - b.type);
    this.lv_cell.show(rows, activitycell2, (cell, row) => cell.setData(row, () => Server.ThemeAct.takeThemeAward(id, row.number_1)));
  }
}

/*
 * Shows the holiday's tasks by day. The `days` getter sorts them into days from the current
 * progress, updateView sets up the tabs, and showDay fills the list for the chosen tab. A tab's
 * index is also the index of its day, and both methods rely on that.
 */
import type { Button, Label, Node, Part } from '../../engine';
import { text } from '../../foundation/clientdb';
import { TASK_DAY } from '../../rules/fair';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import type { countdown } from '../pieces/countdown';
import { eventtip } from '../pieces/eventpage';
import { guoqingtaskcell } from './guoqingtaskcell';
import { type HolidayTask, holidayTasks, isReady, isUnlocked } from './holidayevent';

/**
 * Tasks whose ID points to a day beyond this one get no tab.
 */
const MOST_DAYS = 8;

/** The holiday's tasks, a tab for each day that has some. */
export class guoqingtasktips extends eventtip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  time!: Part<countdown>;
  tabs!: Part<c_uitablist>;
  lv_task!: Part<hvlistview>;
  node_over!: Part<Node>;

  override isHideOtherTip = false;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.tabs.setTabClickFunc(() => this.showDay());
  }

  private get days(): HolidayTask[][] {
    const tasks = holidayTasks(this.event.id);
    // The day is the whole part of ID / TASK_DAY, counted from 1: IDs from 2 × TASK_DAY to just
    // below 3 × TASK_DAY belong to the second day, at index 1.
    const days = Array.from({ length: MOST_DAYS }, (_, day) => tasks.filter(({ ID }) => Math.floor(ID / TASK_DAY) === day + 1));
    // Cuts off the empty days at the end only. An empty day in between keeps its tab, or later
    // days would move to a wrong index. Without any tasks findLastIndex gives -1, and the result
    // is empty.
    return days.slice(0, days.findLastIndex(day => day.length) + 1);
  }

  override updateView(): void {
    const { control, name } = this.event;
    const { days } = this;
    if (control) this.text_title.text = name;
    this.time.showEvent(control);
    this.node_over.active = !control;
    this.tabs.setTabTitleList(days.map((_, day) => text(`holidayDay${day}`)));
    days.forEach((tasks, day) => {
      // A tab is grey until at least one of its tasks is unlocked.
      this.tabs.setBtnTabShowGray(day, !tasks.some(isUnlocked), text('dayHasNotCome'));
      this.tabs.showRedPoint(day, tasks.some(isReady));
    });
    // A negative index means that no tab is chosen yet; a tab chosen earlier stays open when the
    // view is updated.
    if (this.tabs.getCurTabIdx() < 0) this.tabs.gotoTab(0);
    this.showDay();
  }

  private showDay(): void {
    // The getter builds new arrays on each access, so sorting in place below changes nothing
    // shared. Without a matching day the list is empty.
    const tasks = this.days[this.tabs.getCurTabIdx()] ?? [];
    // Tasks ready to claim come first, then the others by the number of their state, and equal
    // ones by mssionDescID.
    tasks.sort((a, b) => Number(isReady(b)) - Number(isReady(a)) || a.s - b.s || a.mssionDescID - b.mssionDescID);
    this.lv_task.show(tasks, guoqingtaskcell, (cell, task) => cell.setData(task, this.event.id));
  }
}

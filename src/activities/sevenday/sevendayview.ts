/*
 * Shows the first week: a row of days, the chosen day's tabs, the rows of the chosen tab, and
 * boxes for overall progress. Each redraw joins the event's configured rows with the player's
 * stored states, fills the days and titles, and then goes to a tab, whose callback fills the
 * matching list. The chosen day lives in this view and the chosen tab in the tab widget, so both
 * outlast a redraw. Claims and purchases go straight to the server.
 */
import type { SevenBoxRow, SevenRow } from '../../../content/events/sevenday';
import type { TaskState } from '../../../content/protocol/ActivityAchieve';
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { text } from '../../foundation/clientdb';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { uihelper } from '../../foundation/uihelper';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { constants } from '../../rules/constants';
import { goodsOf } from '../../rules/eventgoods';
import { EVENT } from '../../rules/events';
import { TASK } from '../../rules/tasks';
import type { boxbar } from '../../widgets/boxbar';
import { previewBox } from '../../widgets/icons/goods';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { endAtList } from '../../widgets/popups/fittolist';
import { activitymamanager } from '../activitymamanager';
import { bannertip } from '../pieces/bannertip';
import { claimrow, readyFirst, taskProgress } from '../pieces/claimrow';
import { packrow } from '../pieces/packrow';
import { openDays } from './days';

/**
 * A configured row together with the player's value v and state s for it.
 */
type Row = SevenRow & TaskState;
const isReady = ({ s }: Row) => s === TASK.READY;

/** One of the seven days: its picture, or a padlock. */
export class sevendaybtn extends basecomponent {
  btn_day!: Part<Button>;
  img_gold!: Part<Sprite>;
  img_icon!: Part<Sprite>;
  text_day!: Part<Label>;
  redPoint!: Part<Node>;

  /**
   * The click listener is set once in onLoad and calls whatever this holds, so setData can run
   * again on the same cell without adding listeners.
   */
  private choose = (): void => {};

  override onLoad(): void {
    super.onLoad();
    this.btn_day.onClick(() => this.choose());
  }

  /**
   * rows must not be empty, since the day's number and icon come from its first row.
   */
  setData(rows: readonly Row[], isOpen: boolean, isChosen: boolean, choose: () => void): void {
    const [{ day, showIcon }] = rows;
    // A day that is not open yet can still be tapped, but only explains itself.
    this.choose = isOpen ? choose : () => tipsmanager.instance.refuse(text('dayNotYet'));
    this.text_day.text = text('dayNumber', day).trim();
    this.img_icon.path = isOpen ? uihelper.instance.getIconResByID(showIcon) : 'ui/sign/padlock_steel';
    this.img_gold.node.active = isChosen;
    // Ready tasks of a day that is not open give no red point, just as in isSevenDayPrize.
    this.redPoint.active = isOpen && rows.some(isReady);
  }
}

/** The first week: for each day some tabs of tasks and one of bargains, and boxes for a share of all tasks. */
export class sevendayview extends bannertip<object, SevenRow, SevenBoxRow> {
  lv_days!: Part<hvlistview>;
  node_tab!: Part<c_uitablist>;
  panel!: Part<Sprite>;
  img_rows!: Part<Sprite>;
  lv_tasks!: Part<hvlistview>;
  lv_bargains!: Part<hvlistview>;
  text_bar!: Part<Label>;
  midBar!: Part<boxbar>;

  protected readonly tp = EVENT.FIRST_WEEK;
  protected readonly about = 'sevenDaysOneAtATime';
  protected override readonly clockTitle = 'sevenDaysTime';

  private day = 1;

  override onLoad(): void {
    super.onLoad();
    // Tabs count from 0 and tags from 1.
    this.node_tab.setTabClickFunc(index => this.showTab(index + 1));
  }

  override updateView(): void {
    super.updateView();
    // the cover is as long as the whole frame
    if (!this.event.control) this.endAt();
  }

  private rowsOf(day: number): Row[] {
    const { data = {} } = activitymamanager.instance.getSevenDayByAcitivityID(this.event.id) ?? {};
    // A task without a stored state counts as open with no progress. The state is spread last, so
    // it wins over a configured field of the same name.
    return this.event.cases.filter(row => row.day === day).map(row => ({ ...row, ...(data[row.ID] ?? { v: 0, s: TASK.OPEN }) }));
  }

  protected showBody(): void {
    // Needs a running event; updateView deals with the case without control.
    const open = openDays(this.event.control!);
    this.lv_days.show([1, 2, 3, 4, 5, 6, 7], sevendaybtn, (cell, day) => cell.setData(this.rowsOf(day), day <= open, day === this.day, () => this.choose(day)));
    const rows = this.rowsOf(this.day);
    // One title per tag, in the order in which the tags first appear. Since showTab takes tab
    // index + 1 as the tag, a day's tags must run 1, 2, 3 in that order, or a tab would show the
    // rows of another.
    const titles = new Map(rows.map(({ tag, tagName }) => [tag, tagName]));
    this.node_tab.setTabTitleList([...titles.values()]);
    for (const tag of titles.keys())
      this.node_tab.showRedPoint(
        tag - 1,
        rows.some(row => row.tag === tag && isReady(row)),
      );
    // Stays on the current tab after a redraw; Math.max turns a negative index, with no tab chosen
    // yet, into the first one. The rows are filled through the tab callback, so this must follow
    // the titles.
    this.node_tab.gotoTab(Math.max(0, this.node_tab.getCurTabIdx()), true);
    this.showBoxes();
  }

  private choose(day: number): void {
    this.day = day;
    this.redraw();
  }

  private showTab(tag: number): void {
    const { id } = this.event;
    const rows = this.rowsOf(this.day)
      .filter(row => row.tag === tag)
      .sort((a, b) => readyFirst(a.s, b.s));
    const goods = (row: Row) => [...goodsOf(row, 'awardObjID', 'awardObjNum'), ...goodsOf(row)];
    // A tab is a task tab if any of its rows has a condType; bargains have none.
    const isTasks = rows.some(({ condType }) => condType);
    this.lv_tasks.node.active = isTasks;
    this.lv_bargains.node.active = !isTasks;
    if (isTasks)
      this.lv_tasks.show(rows, claimrow, (cell, row) =>
        cell.show({
          ...taskProgress(row.condType, row.v, row.condParam),
          goods: goods(row),
          state: row.s,
          way: row.jump,
          claim: () => Server.ActivitySeven.takeAward(id, row.ID, 0),
        }),
      );
    else
      this.lv_bargains.show(rows, packrow, (cell, row) => {
        // For a bargain, condParam holds the price and the former price instead of a task's goal.
        const [price, was] = row.condParam;
        // A row with vipLv 0 needs no rank, so its name gets no note.
        const name = row.vipLv ? text('noted', row.tagName, text('needsPrestige', row.vipLv)) : row.tagName;
        cell.show({
          name,
          goods: goods(row),
          quality: 4,
          left: Number(row.s !== TASK.TAKEN),
          limit: 1,
          item: constants.ITEM_DIAMOND,
          price,
          was,
          refusal: player.getMyVipLevel() < row.vipLv ? text('prestigeTooLow') : undefined,
          buy: () => Server.ActivitySeven.buyHalf(id, row.ID),
        });
      });
    // Only after the list has its rows can the frame be fitted to it.
    this.endAt(isTasks ? this.lv_tasks : this.lv_bargains);
  }

  /**
   * Fits the panel to the rows, then moves the progress text and the boxes by the same rise. The
   * rise is added to where they stand now, not to a fixed position.
   */
  private endAt(rows?: hvlistview): void {
    const rise = endAtList(rows, this.panel.node, this.img_rows.node);
    for (const foot of [this.text_bar.node, this.midBar.node]) foot.y += rise;
  }

  private showBoxes(): void {
    const { id, extra } = this.event;
    const { percent = 0, award = {} } = activitymamanager.instance.getSevenDayByAcitivityID(id) ?? {};
    // A box is known by its number_1, both in the stored awards, where 1 means taken, and in the
    // claim.
    const boxes = extra.map(box => ({ ...box, need: box.progress, isTaken: award[box.number_1] === 1 }));
    this.text_bar.text = `${text('sevenDaysProgress')}${percent}%`;
    this.midBar.show(percent, boxes, (box, isReady) => {
      // A box that is ready is claimed, a taken one only says so, and any other previews its goods
      // with the share needed, such as 60%.
      if (isReady) askForGoods(`first week's chest ${box.number_1}`, () => Server.ActivitySeven.progressAward(id, box.number_1));
      else if (box.isTaken) tipsmanager.instance.flyMsg(text('youHaveClaimedThis'));
      else previewBox(goodsOf(box, 'rewardID', 'rewardNum'), text('sevenDaysProgress').trimEnd() + text('neededToClaim', `${box.need}%`));
    });
  }
}

/*
 * Shows one page at a time from a group of events, chosen by a row of icons. receive takes the
 * list and the event to open on, start selects it, and a click on an icon goes through the same
 * select. The chosen record is held by the page holder, and showAround draws the icons and the
 * notice from it, so select changes the page first and then asks for a redraw.
 */
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Node, Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { scenemanager } from '../../foundation/scenemanager';
import { uihelper } from '../../foundation/uihelper';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { c_activityicon } from '../../widgets/icons/c_activityicon';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { activitymamanager } from '../activitymamanager';
import { type GroupParams, grouppages } from './grouppages';

const RED_POINT = { x: 30, y: 46 };

/** A group of events on a screen of its own: a row of icons above the chosen one's page. It opens on the first; whoever comes back finds the one that he left. */
export class activitygroupview extends baseview {
  node_top!: Part<basetopview>;
  lv_icons!: Part<hvlistview>;
  node_content!: Part<Node>;
  node_over!: Part<Node>;

  private records: readonly ActivityControl[] = [];
  private first = 0;
  private pages!: grouppages;

  override onLoad(): void {
    super.onLoad();
    this.pages = new grouppages(this, this.node_content);
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ACTIVITY_GROUP_VIEW);
  }

  override receive({ activityList = [], left }: Partial<GroupParams> & { left?: number } = {}): void {
    this.records = activityList;
    // findIndex gives -1 when no event matches left, and Math.max turns that into the first event.
    this.first = Math.max(
      0,
      activityList.findIndex(({ activity }) => activity === left),
    );
  }
  override start(): void {
    super.start();
    // The page is selected before showAround is registered, because showAround draws from the
    // current record.
    this.select(this.first);
    this.keepDrawn(this.showAround);
  }

  private select(index: number): void {
    const record = this.records[index];
    // A click on the icon already chosen does not open its page again, but still redraws.
    if (record !== this.pages.current) {
      this.pages.showEvent(record);
      // Stored under the same key that receive reads, which is how a returning player gets back to
      // this event.
      scenemanager.instance.setLeaveParam({ left: record.activity });
    }
    this.redraw();
  }

  /** Draws everything around the page. */
  private showAround(): void {
    const store = activitymamanager.instance;
    const { current } = this.pages;
    // An event can leave the store while the screen is open. Its page then gives way to the
    // notice, but its icon stays, since the row is drawn from the list received.
    this.node_content.active = !!current && !!store.getActivityConfigByID(current.activity);
    this.node_over.active = !this.node_content.active;
    this.lv_icons.show(this.records, c_activityicon, (icon, record, index) => {
      // The empty strings come before the spread, so they fill in only for keys that the record
      // lacks.
      icon.setData(index, { activity_name: '', groupIcon: '', ...record }, chosen => this.select(chosen));
      icon.showSelEft(record === current);
      uihelper.instance.addRedPoint(icon.node, RED_POINT, 0.8, point => (point.active = store.isPrizeIn([record])));
    });
  }
}

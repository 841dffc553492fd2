// The lists of groups behind an icon of the top bar. The three styles differ in their layouts.
import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Button, Label, Part, Sprite } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { clientdb } from '../../foundation/clientdb';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { activitymamanager } from '../activitymamanager';
import { type activityiconentry, gathered } from '../iconentries';
import { activitylistcell } from './activitylistcell';

abstract class activitylisttip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  lv_groups!: Part<hvlistview>;

  /** How much lower every second cell stands. */
  protected stagger = 0;
  protected records: readonly ActivityControl[] = [];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive({ dataList = [] }: Partial<activityiconentry>): void {
    this.records = dataList;
  }
  override start(): void {
    super.start();
    const name = this.records[0]?.secGroupName;
    if (name) this.text_title.text = clientdb.instance.getConfigTextByID(name);
    this.keepDrawn(this.showGroups);
  }

  /** Draws the groups of the events that run now. */
  private showGroups(): void {
    const list = this.records[0]?.secGroupID;
    const entry = activitymamanager.instance.getActivityIconList().find(({ firstData }) => list && firstData.secGroupID === list);
    if (!entry) {
      this.hide();
      return;
    }
    const groups = gathered(entry.dataList, 'groupID');
    this.lv_groups.show(groups, activitylistcell, (cell, group, index) => cell.show(group, (index % 2) * this.stagger));
  }
}

/** A list of groups as painted doors, one below the other. */
export class activitylisttip1 extends activitylisttip {
  img_title!: Part<Sprite>;

  override start(): void {
    super.start();
    const title = this.records[0]?.secGroupTitle;
    if (title) this.img_title.path = `ui/${title}`;
    fitToList(this, this.lv_groups);
  }
}

/** A list of groups as lanterns on a line. */
export class activitylisttip2 extends activitylisttip {
  protected override stagger = 50;
}

/** A list of groups as painted cards, side by side. */
export class activitylisttip3 extends activitylisttip {
  protected override stagger = 60;
}

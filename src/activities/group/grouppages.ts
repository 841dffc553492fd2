import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import { instantiate, type Node } from '../../engine';
import type { basecomponent } from '../../foundation/basecomponent';
import { eventpage } from '../pieces/eventpage';
import { activityLayout, activityType } from '../types';

/** What both kinds of group are opened with: the events in their order, and the one that was asked for. */
export interface groupparams {
  activityList: ActivityControl[];
  bianhao?: number;
}

/** The pages of a group. Each is built when it is first chosen and kept until the group closes. */
export class grouppages {
  private readonly pages = new Map<ActivityControl, eventpage>();
  current?: ActivityControl;

  constructor(
    private readonly owner: basecomponent,
    private readonly holder: Node,
    private readonly whenDrawn = (_page: eventpage) => {},
  ) {}

  /** Shows an event's page; nothing, if its type has none. */
  show(record: ActivityControl): void {
    this.current = record;
    this.showCurrent();
    const { page } = activityType(record.tp);
    if (page && !this.pages.has(record)) this.load(record, activityLayout(page));
  }

  private showCurrent(): void {
    for (const [record, page] of this.pages) {
      page.node.active = record === this.current;
      // at once, as nothing is drawn by itself while the tabs still roll
      if (page.node.active) page.redraw();
    }
  }

  private load(record: ActivityControl, path: string): void {
    this.owner.loadLayout(this.holder, path, prefab => {
      if (this.pages.has(record)) return;
      const node = instantiate(prefab);
      const page = node.components.find(component => component instanceof eventpage)!;
      page.setViewInfo(record);
      page.whenDrawn = () => record === this.current && this.whenDrawn(page);
      this.pages.set(record, page);
      this.holder.addChild(node);
      this.showCurrent();
    });
  }
}

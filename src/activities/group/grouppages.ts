import type { ActivityControl } from '../../../content/protocol/ActivityConfig';
import type { Node } from '../../engine';
import type { basecomponent } from '../../foundation/basecomponent';
import { pages } from '../../widgets/pages';
import type { eventpage } from '../pieces/eventpage';
import { activityLayout, activityType } from '../types';

/** What both kinds of group are opened with: the events in their order, and the one that was asked for. */
export interface GroupParams {
  activityList: ActivityControl[];
  bianhao?: number;
}

/** The pages of a group, one for each event. */
export class grouppages extends pages<eventpage, ActivityControl> {
  constructor(
    owner: basecomponent,
    holder: Node,
    private readonly whenDrawn = (_page: eventpage) => {},
  ) {
    super(owner, holder, page => page.redraw());
  }

  /** Shows an event's page; nothing, if its type has none. */
  showEvent(record: ActivityControl): void {
    const { page: name } = activityType(record.tp);
    this.show(record, name ? activityLayout(name) : '', page => {
      page.setViewInfo(record);
      page.whenDrawn = () => record === this.current && this.whenDrawn(page);
    });
  }
}

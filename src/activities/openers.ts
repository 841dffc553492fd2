// How an event is opened: alone, as its type says, or with its group.
import type { ActivityControl } from '../../content/protocol/ActivityConfig';
import { scenemanager } from '../foundation/scenemanager';
import { type Openers, openers } from '../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { activitymamanager } from './activitymamanager';
import type { activitygrouptip } from './group/activitygrouptip';
import type { GroupParams } from './group/grouppages';
import { activityType } from './types';

/**
 * Any other viewType is valid, too: it opens the group as a pop-up, in the last branch below.
 */
const VIEW_TYPE = { ALONE: 1, GROUP_VIEW: 3 };

const tips = openers({
  showActivityTipByTP(record: ActivityControl, params: object = {}): void {
    // The event's own type opens it here, and params are not passed on. A type without an open
    // function does nothing.
    if (record.viewType === VIEW_TYPE.ALONE) {
      activityType(record.tp).open?.(record);
      return;
    }
    const group = activitymamanager.instance.getGroupActivityList(record);
    // The list holds at least the record itself, even when no group is found. params are spread
    // first, so an activityList or bianhao in them is overwritten.
    const all: GroupParams = { ...params, activityList: group.length ? group : [record], bianhao: record.bianhao };
    // Both branches get the same parameters; they differ in whether the group fills a view or a
    // pop-up.
    if (record.viewType === VIEW_TYPE.GROUP_VIEW) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ACTIVITY_GROUP_VIEW, all);
    else this.showTip<activitygrouptip>('prefab/activity/activitygrouptip', all);
  },
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

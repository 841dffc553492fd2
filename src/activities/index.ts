// Events: which run, what they offer, and how far the player is. Each family of them has a folder, and registers its types there (types.ts).
import { clientdb } from '../foundation/clientdb';
import { activities } from '../foundation/ports';
import { tipsmanager } from '../foundation/tipsmanager';
import { activities as named } from '../login/ports';
import type { SupportContact } from '../login/support/contact';
import { activities as topBar } from '../main/ports';
import { registerSystem } from '../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { activitymamanager } from './activitymamanager';
import { topBarIcons } from './topbar';

/**
 * Connects the event system to the red points, the top bar and two sets of ports. The closures ask
 * for activitymamanager.instance when they are called, so installing looks up no event.
 */
export function install(): void {
  registerSystem(S.TASK, { isRedPoint: () => activitymamanager.instance.isDailyTaskPrize() });
  registerSystem(S.DAILY_ACTIVITY, { isRedPoint: params => activitymamanager.instance.isActivityPrize(params?.index) });
  topBar.fill({ icons: topBarIcons });
  activities.fill({
    showActivityTip({ activity }) {
      // An ID without a record opens no tip; the caller gets no sign of it.
      const record = activitymamanager.instance.getActivityConfigByID(activity);
      if (record) tipsmanager.instance.showActivityTipByTP(record);
    },
    getActivityConfigByID(activity) {
      const record = activitymamanager.instance.getActivityConfigByID(activity);
      // The default stands before the spread, so a showLevel in the record wins over 0. The result
      // is a copy of the top level, or null for an unknown ID.
      return record ? { showLevel: 0, ...record } : null;
    },
  });
  named.fill({
    nameOf(activity) {
      // activity_name is the ID of a text, which still has to be looked up; a missing record or
      // name gives ''.
      const name = activitymamanager.instance.getActivityConfigByID(activity)?.activity_name;
      return name ? clientdb.instance.getConfigTextByID(name) : '';
    },
    // Takes the entry under key 1 of the event's cases; if any step is missing, the description is
    // ''.
    descriptionOf: activity => String(activitymamanager.instance.getActivityCaseConfig(activity)?.[1]?.change_desc ?? ''),
    contactsOf: extra =>
      Object.values(clientdb.instance.checkTabToTextConfig(activitymamanager.instance.getActivityExtraConfig(extra) ?? {})) as unknown as SupportContact[],
  });
}

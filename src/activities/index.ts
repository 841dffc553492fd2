// Events: which run, what they offer, and how far the player is.
import { clientdb } from '../foundation/clientdb';
import { activities } from '../foundation/ports';
import { activities as named } from '../login/ports';
import type { contact } from '../login/support/contact';
import { registerSystem } from '../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { activitymamanager } from './activitymamanager';

export function install(): void {
  registerSystem(S.TASK, { isRedPoint: () => activitymamanager.instance.isDailyTaskPrize() });
  activities.fill({
    getActivityConfigByID(activity) {
      const record = activitymamanager.instance.getActivityConfigByID(activity);
      return record ? { showLevel: 0, ...record } : null;
    },
  });
  named.fill({
    nameOf(activity) {
      const name = activitymamanager.instance.getActivityConfigByID(activity)?.activity_name;
      return name ? clientdb.instance.getConfigTextByID(name) : '';
    },
    descriptionOf: activity => String(activitymamanager.instance.getActivityCaseConfig(activity)?.[1]?.change_desc ?? ''),
    contactsOf: extra => Object.values(activitymamanager.instance.getActivityExtraConfig(extra) ?? {}) as unknown as contact[],
  });
}

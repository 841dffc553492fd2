// The first week: tasks for each of seven days, and boxes for a share of them.
import { scenemanager } from '../../foundation/scenemanager';
import { registerSystem } from '../../main/system/systemmanager';
import { EVENT } from '../../rules/events';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { activitymamanager } from '../activitymamanager';
import { registerActivity } from '../types';

export function install(): void {
  // One test serves both the event's own red point and that of the system's entry. It is false for
  // an event that no longer runs.
  const isPrize = (activity: number, extra: string | number) => activitymamanager.instance.isSevenDayPrize(activity, extra);
  registerActivity(EVENT.FIRST_WEEK, {
    open: ({ activity, extra }) => scenemanager.instance.changeViewBySysID(S.SEVEN_ACTIVITY, { activity, extra }),
    isPrize: ({ id, control }) => isPrize(id, control?.extra ?? ''),
  });
  // Without an activity in the parameters there is no record to look up, so no red point shows.
  registerSystem(S.SEVEN_ACTIVITY, { isRedPoint: params => !!params?.activity && isPrize(params.activity, params.extra) });
}

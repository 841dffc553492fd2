// The first week: tasks for each of seven days, and boxes for a share of them.
import { scenemanager } from '../../foundation/scenemanager';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { activitymamanager, SEVEN_PROGRESS } from '../activitymamanager';
import { STATE } from '../tasks/taskbook';
import { registerActivity } from '../types';
import { openDays } from './days';

export function install(): void {
  registerActivity(106, {
    open: ({ activity, extra }) => scenemanager.instance.changeViewBySysID(S.SEVEN_ACTIVITY, { activity, extra }),
    isPrize: ({ id, control }) => isSevenDayPrize(id, control?.extra ?? ''),
  });
  registerSystem(S.SEVEN_ACTIVITY, { isRedPoint: params => !!params?.activity && isSevenDayPrize(params.activity, params.extra) });
}

/** Whether a box, or a task of today or an earlier day, can be claimed. */
function isSevenDayPrize(activity: number, extra: string | number): boolean {
  const store = activitymamanager.instance;
  const control = store.getActivityConfigByID(activity);
  const record = store.getSevenDayByAcitivityID(activity);
  if (!control || !record) return false;
  const today = openDays(control);
  const boxes = Object.keys(store.getActivityExtraConfig(extra) ?? {});
  return (
    Object.entries(record.data ?? {}).some(([key, { s }]) => s === STATE.READY && Math.floor(Number(key) / 10_000) <= today) ||
    boxes.some(box => store.getSevenActivityProgressByID(activity, extra, Number(box)) === SEVEN_PROGRESS.REACHED)
  );
}

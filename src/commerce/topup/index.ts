// The top-up view with its pages. Purchases themselves begin at queryOrderID of playerdata and end in Topup.ts.
import { activitymamanager } from '../../activities/activitymamanager';
import { registerSystem } from '../../main/system/systemmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';

export function install(): void {
  registerSystem(SYS_VIEW_ENUM.RECHARGE, { isRedPoint: params => activitymamanager.instance.isRechargePrize(params?.page) });
}

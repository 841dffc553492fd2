// The opener of the top-up view. It opens nothing in a build that is being reviewed for iOS.
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { type Openers, openers, opens } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { rechargeguidetip } from './rechargeguidetip';

const tips = openers({
  showRechargeGuideTip: opens<rechargeguidetip>('prefab/recharge/rechargeguidetip'),
  showRechargeView(index = 1): void {
    if (!D.IS_IOS_CHECK) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index });
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

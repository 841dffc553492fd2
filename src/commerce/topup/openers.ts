// The openers of the top-up view. It opens nothing in a build that is being reviewed for iOS.
import { text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { scenemanager } from '../../foundation/scenemanager';
import { type Openers, openers, opens, YES } from '../../foundation/tipsmanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { rechargeguidetip } from './rechargeguidetip';

const tips = openers({
  showRechargeGuideTip: opens<rechargeguidetip>('prefab/recharge/rechargeguidetip'),
  showRechargeView(index = 1): void {
    if (!D.IS_IOS_CHECK) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index });
  },
  /** Says that there aren't enough Ingots, and offers the way to more. */
  offerTopUp(): void {
    const answer = (button: number) => button === YES && scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.RECHARGE, { index: 0 });
    this.showConfirm(answer, text('reminder'), text('askTopUpForIngots'), text('later'), text('topUpNow'));
  },
});
declare module '../../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

// Openers of the pop-ups around the login and the player's own account.
import { type Openers, openers, opens } from '../foundation/tipsmanager';
import type { agetip } from './account/agetip';
import type { registertip } from './account/registertip';
import type { xyconfirm } from './account/xyconfirm';
import type { noticetips } from './noticetips';
import type { ServerListParams, serverlist } from './servers/serverlist';
import type { activitykefutip } from './support/activitykefutip';
import type { sharetip } from './support/sharetip';

const tips = openers({
  /** Takes a callback that receives the filled form. */
  showRegisterTip: opens<registertip>('prefab/tips/registertip'),
  /** 1 the age notice, 2 the user agreement, 3 the privacy text. */
  showAgeTips: opens<agetip>('prefab/login/agetip'),
  showNoticeTips: opens<noticetips>('prefab/login/noticetips'),
  /** Takes a callback that hears 1 for a refusal and 2 for consent. */
  showLoginXYConfirm: opens<xyconfirm>('prefab/login/xyconfirmtip'),
  showServerList(selTitleIdx: number, selSvrID: number, func: ServerListParams['func']): void {
    this.showTip<serverlist>('prefab/login/serverlist', { selTitleIdx, selSvrID, func });
  },
  showShartTips: opens<sharetip>('prefab/tips/sharetip'),
  /** Takes the activity's control record. */
  showActivityKeFuTip: opens<activitykefutip>('prefab/activity/activitykefutip'),
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

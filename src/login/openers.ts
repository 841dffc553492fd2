// Openers of the pop-ups around the login and the player's own account.
import { type Openers, openers } from '../foundation/tipsmanager';
import type { ServerListParams } from './servers/serverlist';

const tips = openers({
  /** Takes a callback that receives the filled form. */
  showRegisterTip: 'prefab/tips/registertip',
  /** 1 the age notice, 2 the user agreement, 3 the privacy text. */
  showAgeTips: 'prefab/login/agetip',
  showNoticeTips: 'prefab/login/noticetips',
  /** Takes a callback that hears 1 for a refusal and 2 for consent. */
  showLoginXYConfirm: 'prefab/login/xyconfirmtip',
  showServerList(selTitleIdx: number, selSvrID: number, func: ServerListParams['func']): void {
    this.showTip('prefab/login/serverlist', { selTitleIdx, selSvrID, func });
  },
  showShartTips: 'prefab/tips/sharetip',
  /** Takes the activity's control record. */
  showActivityKeFuTip: 'prefab/activity/activitykefutip',
});
declare module '../foundation/tipsmanager' {
  interface tipsmanager extends Openers<typeof tips> {}
}

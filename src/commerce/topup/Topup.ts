import type { Handles, Reply } from '../../../content/schema';
import { platform } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import { MODIFY_MSG, NET_EVT, TOPUP_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { home } from '../../main/home';
import { playerdata } from '../../main/player/playerdata';
import { handler } from '../../net/csdefmanager';
import { reports } from '../../net/reports';
import { sdkmanager } from '../../net/sdkmanager';

/** Answers to purchases, which begin at queryOrderID of playerdata. Only the server's reply completes one, whatever screen is open then. */
export class Topup extends handler implements Handles<'Topup'> {
  onQueryOrderID({ data }: Reply<'Topup', 'onQueryOrderID'>): void {
    if (reports.instance.isLate) return; // an order from before a reload isn't paid unasked
    emit(NET_EVT.TOPUP_QUERY_ORDER_ID, data);
    playerdata.instance.onQueryOrderID(data);
  }
  /** An order that the server has begun; only Android can pay one. */
  onWxPullCharge({ data }: Reply<'Topup', 'onWxPullCharge'>): void {
    if (platform.os === 'android') sdkmanager.instance.sdkPay(data);
  }
  onItemBuy({ data }: Reply<'Topup', 'onItemBuy'>): void {
    emit(NET_EVT.TOPUP_ITEM_BUY, data);
  }

  onQueryTopup({ data }: Reply<'Topup', 'onQueryTopup'>): void {
    audiomanager.instance.playEffect('audio/ui/topup');
    if (data.dropData?.length) home.instance.answer(() => tipsmanager.instance.showGetRewardTip(data.dropData, () => emit(UI_EVT.PURCHASE_SEEN)));
    if (data.dropData) emit(TOPUP_MSG.ACTIVITY_TOPUP, data);
    emit(NET_EVT.TOPUP_QUERY_TOPUP, data);
    emit(MODIFY_MSG.MODIFY_MSG_);
    emit(TOPUP_MSG.TOPUP, data);
    emit(TOPUP_MSG.LIMITTIMESHOPTOPUP, data);
  }
  onUseVouchersToBuy(reply: Reply<'Topup', 'onUseVouchersToBuy'>): void {
    this.onQueryTopup(reply);
  }
}

// The client's side of every purchase: asks the server for an order, then has the publisher take the payment.
import type { Order, OrderQuery } from '../../../content/protocol/Topup';
import { platform } from '../../engine';
import { clientdb, countOf, text } from '../../foundation/clientdb';
import { commondefine as D } from '../../foundation/commondefine';
import { tipsmanager, YES } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { logindata } from '../../net/logindata';
import { askForGoods } from '../../net/reports';
import { sdkmanager } from '../../net/sdkmanager';

const rowOf = (id: unknown) => clientdb.instance.getBaseVoById('topup', Number(id));

/** Asks the server for an order; a player with enough Vouchers is first asked whether he wants to use them. */
export function askForOrder(wish: Omit<OrderQuery, 'payplatform'>): void {
  const query: OrderQuery = { ...wish, payplatform: platform.os === 'ios' ? 'ios' : 'android' };
  const { dravinChannel } = sdkmanager.instance.getLoginData() as { dravinChannel?: string };
  if (dravinChannel) query.extendParam = { dravinChannel };

  const row = rowOf(query.topupID);
  if (row && row.cost > 0) {
    const vouchers = countOf(D.ITEM_VOUCHER);
    if (vouchers >= row.cash_voucher) {
      offerVouchers(query, vouchers, row.cost);
      return;
    }
    if (!logindata.instance.isOpenPay || D.IS_IOS_CHECK) {
      tipsmanager.instance.flyMsg(text('topUpNotOpenYet'));
      return;
    }
  }
  askForGoods({}, () => Server.Topup.queryOrderID(query));
}

function offerVouchers({ topupID, actID = 0, packageID = 0 }: OrderQuery, vouchers: number, cost: number): void {
  const answer = (button: number) => {
    if (button === YES) askForGoods({}, () => Server.Topup.useVouchersToBuy(topupID, actID, packageID));
  };
  tipsmanager.instance.showConfirm(answer, text('reminder'), text('askUseVouchers', vouchers, cost), text('reminderCancel'), text('goAhead'));
}

/** Hands an order to the channel for payment, with the product codes of its topup row. */
export function payOrder(order: Order): void {
  const row = rowOf(order.topupID);
  sdkmanager.instance.sdkPay(Object.assign(order, row), row && { ...row });
}

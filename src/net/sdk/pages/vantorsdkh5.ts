// Vantor's own page.
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product } from '../basesdk';
import { VANTOR_GAME_ID, vantorPayment, vantorReport } from '../vantorrecords';
import { pagesdk, VANTOR_PAGE } from './pagesdk';

interface PageLogin {
  uid: string;
  token: string;
  errorcode?: number;
}

export class vantorsdkh5 extends pagesdk {
  protected override readonly globalName = 'sdk_ts';
  protected readonly needs = ['WEB_SDK_Login'];
  protected override readonly remote = VANTOR_PAGE;
  /**
   * Empty strings until the page has answered, so that a payment or report made earlier carries an
   * empty uid, not undefined.
   */
  private _sdkLoginData: PageLogin = { uid: '', token: '' };

  override login(): void {
    this.beginLogin();
    this.callPage('WEB_SDK_Login', { game_id: VANTOR_GAME_ID });
  }

  loginCallback(answer?: PageLogin): void {
    // A missing errorcode counts as 0, and Number() lets "0" pass too. Code 3 stops here, as does
    // a text that is no number, since NaN differs from 0; the earlier login then stays.
    if (!answer || Number(answer.errorcode ?? 0) !== 0) return;
    this._sdkLoginData = answer;
    this.presentTicket();
  }

  protected identity(): LoginRecord {
    const { uid, token } = this._sdkLoginData;
    return { aname: uid, userId: uid, session: token, channelId: '' };
  }

  override logout(): void {
    this.callPage('WEB_SDK_Logout');
  }

  override pay(order: Order, row: Product): void {
    this.callPage('WEB_SDK_Pay', vantorPayment(this._sdkLoginData.uid, order, row));
  }

  /**
   * An event without a number in DATE_TYPES, such as LOGOUT, goes out as date_type 5.
   */
  override uprole(event: number): void {
    this.callPage('WEB_SDK_Uprole', { ...vantorReport(this._sdkLoginData.uid, event), red_extension: {} });
  }
}
serveChannels(vantorsdkh5, SDK_ENUM.Vantor_H5);

// Vantor's build in a game hall, whose page logs in and takes payments, and wants no reports.
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order } from '../basesdk';
import { pagesdk, VANTOR_PAGE } from './pagesdk';

type HallLogin = Record<'pf' | 'openid' | 'openkey' | 'pfkey', string>;

export class vantorQQGame extends pagesdk {
  protected override readonly globalName = 'vantorQQGame';
  protected readonly needs = ['QQ_GAME_getLoginData'];
  protected override readonly remote = VANTOR_PAGE;
  private _sdkLoginData?: HallLogin;

  override login(): void {
    // Comes before the call to the page, so that SDK_LOGIN precedes SDK_LOGIN_SUCCESS even if the
    // page answers at once.
    this.beginLogin();
    this.callPage('QQ_GAME_getLoginData');
  }

  loginCallback(answer?: HallLogin): void {
    // Stored before the ticket is sent, because getLoginData() reads it through identity(). A
    // missing answer wipes the earlier login and sends nothing.
    this._sdkLoginData = answer;
    if (answer) this.presentTicket();
  }

  protected identity(): LoginRecord {
    const login = this._sdkLoginData;
    return { aname: login?.pf, userId: login?.openid, session: login?.openkey, channelId: login?.pfkey };
  }

  /**
   * The page gets the order whole; the topup row that sdkPay() also passes is not used.
   */
  override pay(order: Order): void {
    this.callPage('QQ_GAME_pay', order);
  }
}
serveChannels(vantorQQGame, SDK_ENUM.Vantor_QQGame);

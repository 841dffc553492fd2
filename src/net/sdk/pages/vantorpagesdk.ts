// Vantor's build on the pages of its partners.
import { player } from '../../../foundation/ports';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { sdkmanager } from '../../sdkmanager';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product } from '../basesdk';
import { EVENT_ROLE, roleNow, teamPower } from '../role';
import { pagesdk, VANTOR_PAGE } from './pagesdk';

type PageLogin = Partial<Record<'uid' | 'username' | 'token' | 'channelId' | 'errorcode', string>>;

/**
 * Role events that uprole() drops without telling the page.
 */
const UNREPORTED: readonly number[] = [EVENT_ROLE.EXIT, EVENT_ROLE.ENTER_BATTLE_LEVEL, EVENT_ROLE.SELECTSERVER];

export class vantorpagesdk extends pagesdk {
  protected override readonly globalName = 'sdk_ts';
  protected readonly needs = ['WEB_SDK_Login'];
  protected override readonly remote = VANTOR_PAGE;
  /**
   * Starts as an empty object, so that identity() and who() can take it apart before the page has
   * answered.
   */
  private _sdkLoginData: PageLogin = {};

  // ---- what the page calls ----

  loginCallback(answer?: PageLogin): void {
    // A refused login leaves the data of the earlier one in place and sends no ticket.
    if (answer?.errorcode) return;
    this._sdkLoginData = answer ?? {};
    this.presentTicket();
  }

  logoutCallback(): void {
    sdkmanager.instance.resetLogin();
  }

  /**
   * The page can begin a login or logout of its own accord. "login" only requests the server list,
   * since the ticket follows with loginCallback(); "logout" leads back to the login scene. Other
   * types do nothing.
   */
  sdkBack(type: string): void {
    if (type === 'login') this.beginLogin();
    else if (type === 'logout') this.logoutCallback();
  }

  // ---- what the game calls ----

  override initSDK(): void {
    this.callPage('WEB_SDK_Init');
  }

  override login(): void {
    this.beginLogin();
    this.callPage('WEB_SDK_Login');
  }

  /**
   * Fields that the page left out become empty strings here, whereas who() passes them on as
   * undefined.
   */
  protected identity(): LoginRecord {
    const { username = '', uid = '', token = '', channelId = '' } = this._sdkLoginData;
    return { aname: username, userId: uid, session: token, channelId };
  }

  override logout(): void {
    this.callPage('WEB_SDK_Logout');
  }

  override exitGame(): void {
    this.callPage('WEB_SDK_Exit');
  }

  /**
   * The order number fills three fields: orderID, cpOrderNo and extrasParams. The count is fixed
   * at "1", so the amount is the price of the whole row.
   */
  override pay({ orderID, pay_url }: Order, row: Product): void {
    const { serverName, level } = roleNow();
    this.callPage('WEB_SDK_Pay', {
      orderID,
      ...this.who(),
      userServer: serverName,
      userLevel: level,
      cpOrderNo: orderID,
      amount: row.cost,
      count: '1',
      quantifier: '个',
      subject: row.name,
      desc: row.desc,
      callbackUrl: pay_url,
      extrasParams: orderID,
      goodsId: row.id,
    });
  }

  /**
   * While isNewPlayer() holds nothing is reported, not even CREATE. A role without an alliance
   * goes out with partyId 0 and an empty partyName.
   */
  override uprole(event: number): void {
    if (player.isNewPlayer() || UNREPORTED.includes(event)) return;
    const { registerTime, serverName, diamond, vip, level, guild } = roleNow();
    this.callPage('WEB_SDK_Uprole', {
      isCreateRole: event === EVENT_ROLE.CREATE,
      roleCreateTime: registerTime,
      ...this.who(),
      serverName,
      userRoleBalance: diamond,
      vipLevel: vip,
      userRoleLevel: level,
      partyId: guild.alliance_id ?? 0,
      partyName: guild.alliance_name ?? '',
      gameRolePower: teamPower(),
    });
  }

  /**
   * The part that payment and role report have in common. It sends the role's name as it is,
   * without the substitute that playerName offers.
   */
  private who() {
    const { uid, username } = this._sdkLoginData;
    const { id, name, serverId } = roleNow();
    return { uid, username, userRoleId: id, userRoleName: name, serverId };
  }
}
serveChannels(vantorpagesdk, SDK_ENUM.Vantor_H5_DC);

// Ostrel's build on Dravin's page.
import { clientdb } from '../../../foundation/clientdb';
import { UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { server } from '../../../foundation/ports';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { httpproxy } from '../../httpproxy';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product } from '../basesdk';
import { type DravinLogin, dravinIdentity, dravinPayment, dravinServer } from '../dravinrecords';
import { EVENT_ROLE, type EventNumbers, roleNow } from '../role';
import { pagesdk } from './pagesdk';

/**
 * The page adds numeric flags to the login's strings. Each may be absent, and an absent flag
 * counts as not offered in the comparisons below.
 */
type PageLogin = DravinLogin & Partial<Record<'dravinIsShowShare' | 'dravinIsShowSubscribe' | 'dravinIsSubscribe', number>>;
const OFFERED = 1;
const FOLLOWING = 2;

/** Dravin's numbers for role events; the other events keep the game's numbers. */
const ACTIONS: EventNumbers = { [EVENT_ROLE.CREATE]: 1, [EVENT_ROLE.LOGIN]: 2 };

/**
 * Control runs both ways: the game calls the page through callPage, and the page answers later
 * through loginCallback, sdkBack and switchFrontBack. Renaming one of those three would break the
 * page's calls.
 */
export class dravinh5 extends pagesdk {
  protected override readonly globalName = 'sdk_ts';
  protected readonly needs = ['WEB_SDK_Init'];
  private _sdkLoginData: PageLogin = {};

  // ---- what the page calls ----

  loginCallback(answer?: PageLogin): void {
    // Replaces the whole earlier login, so no old field survives. With no answer the record is
    // empty, and the ticket is still presented.
    this._sdkLoginData = answer ?? {};
    this.presentTicket();
  }

  sdkBack(type: string): void {
    // Both ways of sharing count alike; a type that matches none of the three is ignored.
    if (type === 'sharetimeline' || type === 'sharefriend') this.onShareCallback();
    else if (type === 'subscribe') emit(UI_EVT.UI_SUBSCRIBE_CALLBACK);
  }

  switchFrontBack(isBack: number): void {
    // The tests are strict: 1 means the game went to the background and 0 that it returned, while
    // true, false or '1' does nothing.
    if (isBack === 1) clientdb.instance.onEnterBackground();
    else if (isBack === 0) clientdb.instance.onEnterForeground();
  }

  // ---- what the game calls ----

  override init(): void {
    super.init();
    this.callPage('WEB_SDK_Init');
  }

  override login(): void {
    // Doesn't wait for the player: the page delivers the result by calling loginCallback, which is
    // where the ticket is presented.
    this.callPage('WEB_SDK_Login');
    httpproxy.instance.loginEnterFunc();
  }

  protected identity(): LoginRecord {
    return dravinIdentity(this._sdkLoginData);
  }

  override logout(): void {
    this.callPage('WEB_SDK_Logout');
  }

  override pay(order: Order, row: Product): void {
    // Uses the fields kept by loginCallback, so a payment needs a login first.
    this.callPage('WEB_SDK_Pay', dravinPayment(this._sdkLoginData, roleNow().name, this.channel, order, row));
  }

  /**
   * ACTIONS turns a creation into 1 and a login into 2; any other event misses the table and ??
   * passes its own number through.
   */
  override uprole(event: number): void {
    const role = roleNow();
    this.callPage('WEB_SDK_Uprole', {
      gameType: '武侠',
      action: ACTIONS[event] ?? event,
      ...dravinServer(),
      roleId: role.id,
      roleName: role.name,
      level: role.level,
      viplevel: role.vip,
      power: 1,
      coinNumber: role.diamond,
      createTime: role.createTime,
      lastUpgradeTime: server.getNowServerTime(),
    });
  }

  /**
   * Opening the share doesn't count as sharing: onShareCallback runs only when the page reports
   * back through sdkBack.
   */
  override share(): void {
    if (this._sdkLoginData.dravinIsShowShare === OFFERED) this.callPage('WEB_SDK_Share');
    else this.say('sharingNotOffered');
  }

  override subscribeWechat(): void {
    // The offer is tested first, so a follower on a page that doesn't offer following is told just
    // that. When the code is shown, the result returns through sdkBack as 'subscribe'.
    const { dravinIsShowSubscribe, dravinIsSubscribe } = this._sdkLoginData;
    if (dravinIsShowSubscribe !== OFFERED) this.say('followingNotOffered');
    else if (dravinIsSubscribe === FOLLOWING) this.say('youFollowUsAlready');
    else this.callPage('WEB_SDK_SubCode');
  }

  override watchAD(): void {
    this.offersVideos();
  }
}
serveChannels(dravinh5, SDK_ENUM.Ostrel_QZ_WEB);

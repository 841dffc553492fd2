// Vantor's mini game on a platform that logs in and takes payments itself, and counts visits. It checks no texts, so the game's own list of words does.
import { platform } from '../../../engine';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { logindata } from '../../logindata';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product, Remote } from '../basesdk';
import { EVENT_ROLE, roleNow } from '../role';
import { inVersionFolder } from '../switchfile';
import { minigamesdk } from './minigamesdk';

// The id that the platform gives a game registered there.
const PAGE_ID = 'c_lamplit_road';
const ROLE_CREATED = 'b_lamplit_role_mv';

/**
 * Looks the global up at each call, not when the module loads, so the platform's script may arrive
 * later than this module.
 */
const analytics = (...values: unknown[]) => (platform.globals.LXAnalytics as (...values: unknown[]) => void)(...values);

/**
 * The adapter's own state is just the login code. Payments take their credentials from logindata,
 * so they depend on the game's login data as well as on the platform's login.
 */
export class vantorMT_Game extends minigamesdk {
  protected override readonly globalName = 'vantorMT_Game';
  protected readonly needs = ['wx', 'LXAnalytics'];
  protected override readonly remote: Remote = { file: inVersionFolder, takes: ['isOpenAD'] };
  private readonly appID = 'lamplitroad00001';
  private wx_code = '';

  /**
   * minigamesdk calls this once per instance, however often init runs, so a return to the login
   * scene doesn't make each visit count twice. The base's listeners for new versions are kept by
   * calling super first.
   */
  protected override listen(): void {
    super.listen();
    this.wx.onShow(() => analytics('pageView', { custom: { inner_source: this._launcherData } }, {}, PAGE_ID));
    this.wx.onHide(() => analytics('pageDisappear', {}, PAGE_ID));
  }

  override login(): void {
    this.beginLogin();
    this.wx.login({
      success: ({ code }) => {
        // An answer without a code stops the login here silently, and wx_code keeps its earlier
        // value.
        if (!code) return;
        // Stored before presentTicket because identity() sends it as the session.
        this.wx_code = code;
        this.presentTicket();
      },
    });
  }

  /**
   * The code is the only thing this record says about the player; the adapter itself learns no
   * user id.
   */
  protected identity(): LoginRecord {
    return { aname: '', userId: '', session: this.wx_code, channelId: '' };
  }

  override pay({ orderID }: Order, row: Product): void {
    // If there is no login data, mgcId and accessToken are passed as undefined; the request is
    // still made.
    const login = logindata.instance.getMyData();
    this.wx.requestMidasPayment({
      mgcId: login?.mgcId,
      appId: this.appID,
      accessToken: login?.accessToken,
      productId: '1',
      bizOrderNo: orderID,
      productName: row.name,
      productDesc: row.desc,
      productUrl: '',
      needRefresh: 0,
    });
  }

  override uprole(event: number): void {
    // Other role events, such as a login, are dropped, so the module view is reported for a role's
    // creation alone.
    if (event !== EVENT_ROLE.CREATE) return;
    const { registerTime, level, id, serverId } = roleNow();
    const view = {
      page_id: PAGE_ID,
      inner_source: this._launcherData,
      game_id: this.appID,
      create_time: registerTime,
      level,
      role_id: id,
      service_id: serverId,
    };
    analytics('moduleView', ROLE_CREATED, view, { cid: PAGE_ID });
  }

  /**
   * No video is started and claimVideo isn't called, so an advert brings no reward on this
   * platform.
   */
  override watchAD(id: number): void {
    if (this.offersVideos()) console.log(`the platform has no video for advert ${id}`);
  }
}
serveChannels(vantorMT_Game, SDK_ENUM.Vantor_MT_Game);

// The game's one access to the publisher's platform: picks the channel's adapter, forwards calls to it, and holds the rules common to all channels.
import { type Node, platform, type Socket } from '../engine';
import { clientdb, text } from '../foundation/clientdb';
import { LOGIN_MSG } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { configEnum, SDK_ENUM } from '../foundation/urlconfig';
import { SYS_VIEW_ENUM } from '../rules/systems';
import { logindata, type myserdata } from './logindata';
import { loginerrors } from './loginerrors';
import { loginsteps } from './loginsteps';
import { chat, gameline } from './ports';
import { adapterOf } from './sdk/adapters';
import type { Answer, basesdk, LoginRecord, Order } from './sdk/basesdk';

/**
 * Keeps a single adapter for the life of the instance. The views and the connection call this
 * class, which decides the steps of the login itself and leaves to the adapter whatever differs
 * between channels.
 */
export class sdkmanager {
  static readonly instance = new sdkmanager();

  private skdclass?: basesdk;
  /** A connection error has sent the player back to the login: from now on no server is entered automatically. */
  private againLogin = false;

  /**
   * Makes the adapter on first use, so a channel that changes afterwards has no effect. Where the
   * address may be changed, the channel counts as NONE, which websdk serves.
   */
  private get sdk(): basesdk {
    if (!this.skdclass) {
      const channel = configEnum.isAllowChangeUrl() ? SDK_ENUM.NONE : configEnum.getChannel();
      const adapter = adapterOf(channel);
      if (!adapter) throw new Error(`No adapter serves channel ${channel}`);
      this.skdclass = new adapter();
    }
    return this.skdclass;
  }

  /** Called at every start of the login scene: keeps the adapter and reads its configuration again. */
  init(): void {
    // Without the host's globals nothing is configured. The failure notice gets init() as its way
    // to try again, so the check is repeated then.
    if (!this.sdk.hasHost()) {
      loginerrors.instance.showFailure('runsOnlyOnPlatform', () => this.init());
      return;
    }
    this.sdk.initData();
    this.sdk.checkIsRomte();
  }

  resetGame(): void {
    platform.restart();
  }

  // ---- the road into the game ----

  login(force = false): void {
    // Type 1 starts the adapter's login at once; 0 and 2 open the login view first.
    if (this.getLoginType() === 1) this.sdk.beforeLogin(force);
    else scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
  }

  /**
   * Starts the adapter's login whatever the login type, and without force.
   */
  sdkClassLogin(): void {
    this.sdk.beforeLogin();
  }

  /** Called when both the account and the server list are known: opens the next view. */
  loginsuccess(): void {
    // Once a view has been opened, a further call must not open it again or connect a second time.
    if (loginsteps.instance.hasMovedOn) return;
    if (this.getIsNewAutoLogin()) {
      // Leaves before moveOn(), so that a later call is still let through.
      if (!logindata.instance.isOpenRegister) {
        tipsmanager.instance.flyMsg(text('noNewPlayersHere'));
        emit(LOGIN_MSG.NOT_IN);
        return;
      }
      loginsteps.instance.moveOn();
      // The server must be set before connecting, because the connection takes its address from
      // logindata.
      logindata.instance.setGameServerID(logindata.instance.getUpToDateGameSvrID());
      gameline.connectAnew();
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOAD);
    } else if (this.getLoginType() === 1) {
      loginsteps.instance.moveOn();
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.LOGIN);
    } else {
      // Does not call moveOn(): the player is still in the same view, and the next call emits the
      // event again.
      emit(LOGIN_MSG.SHOW_START);
    }
  }

  /**
   * Nothing in this class sets it back, so getIsNewAutoLogin() stays false for as long as the
   * instance lives, whatever the switch file says.
   */
  setIsAgainLogin(): void {
    this.againLogin = true;
  }

  /**
   * Both connections are closed first, so that neither reconnects behind the login scene. The
   * adapter survives; the scene's init() configures it again.
   */
  resetLogin(): void {
    gameline.close();
    chat.close();
    scenemanager.instance.replaceScene('scene/loginscene');
  }

  // ---- what the channel's record says ----

  /** 0 account and password, 1 straight in, 2 the platform's login. */
  getLoginType(): number {
    // A channel without a record, or whose record names no type, goes straight in.
    return configEnum.getGameConfig()?.login_type ?? 1;
  }
  /**
   * Decides between wss and ws for the game server, too: a socket follows the scheme of the login
   * server's address.
   */
  getIsHttps(): boolean {
    return this.sdk.getURL().includes('https://');
  }
  /**
   * Only the number 1 switches this on, while getIsBusiness() also accepts the text "1".
   */
  getIsSDKAudio(): boolean {
    return configEnum.getGameConfig()?.isSdkAudio === 1;
  }
  getIsBusiness(): boolean {
    return Number(configEnum.getGameConfig()?.isBusiness) === 1;
  }
  /**
   * The configured channel, even where the sdk getter has chosen the adapter for NONE instead.
   */
  getChannel(): number {
    return configEnum.getChannel();
  }
  getIsNewAutoLogin(): boolean {
    return !this.againLogin && this.sdk.getIsNewAutoLogin();
  }

  // ---- handed on to the adapter ----

  initSDK = () => this.sdk.initSDK();
  /**
   * The arrow fields look up the adapter when called, not when the manager is built, so the
   * configuration may load later. They can also be handed over as callbacks without losing this.
   */
  getNeedXy = () => this.sdk.getNeedXy();
  getNeedXYEveryTime = () => this.sdk.getNeedXYEveryTime();
  getIsXyTicked = () => this.sdk.getIsXyTicked();
  getLoginBgRes = () => this.sdk.getLoginBgRes();
  getURL_STR = () => this.sdk.getURL();
  takesGuests = () => this.sdk.takesGuests();
  getLoginData = (): LoginRecord => this.sdk.getLoginData();
  /**
   * What is kept depends on the adapter: publishersdk stores no session, while websdk also puts a
   * lost guest back into the list.
   */
  loggedIn = (data: myserdata) => this.sdk.loggedIn(data);
  beginAnew = () => this.sdk.beginAnew();
  logout = () => this.sdk.logout();
  getIsLoginOut = () => this.sdk.getIsLoginOut();
  /**
   * The default is the text "false", which is truthy, so an adapter must compare it and not merely
   * test it.
   */
  exitGame = (flag = 'false') => this.sdk.exitGame(flag);

  request = (url: string, done: (answer: Answer) => void) => this.sdk.request(url, done);
  initSocket = (...values: Parameters<basesdk['initSocket']>): Socket => this.sdk.initSocket(...values);
  sendSocketMsg = (message: object, isChat: boolean) => this.sdk.sendSocketMsg(message, isChat);

  playBgMusic = (path: string) => this.sdk.playBgMusic(path);
  setMusicVolume = (volume: number) => this.sdk.setMusicVolume(volume);
  resumeBgMusic = (path: string) => this.sdk.resumeBgMusic(path);
  stopBgMusic = () => this.sdk.stopBgMusic();
  pauseBgMusic = () => this.sdk.pauseBgMusic();
  playPetSay = (path: string) => this.sdk.playPetSay(path);
  stopPetSay = () => this.sdk.stopPetSay();

  takesMoney = () => this.sdk.takesMoney();
  /** Pays an order through the channel. An order begun by the server comes without its topup row; without a row nothing is paid. */
  sdkPay = (order: Order, row = clientdb.instance.getBaseVoById('topup', order.topupID)) => row && this.sdk.pay(order, row);
  /**
   * Takes the game's own event number; each adapter translates it into the publisher's or drops
   * it.
   */
  sdkUprole = (event: number) => this.sdk.uprole(event);
  sdkReportBoss = (record: object) => this.sdk.reportBoss(record);
  sdkSubscribeWechat = () => this.sdk.subscribeWechat();
  sdkShare = (params?: unknown) => this.sdk.share(params);
  getFriendList = () => this.sdk.getFriendList();
  shareAPPToFriend = (params?: unknown) => this.sdk.sendAppToFriend(params);
  postToFriendList = (message: object) => this.sdk.postToFriendList(message);
  showGameClub = (node: Node) => this.sdk.showGameClub(node);
  hideGameClub = () => this.sdk.hideGameClub();
  requestPermissions = () => this.sdk.requestPermissions();
  collectGame = (kind?: unknown) => this.sdk.collectGame(kind);
  joinGroup = (group: string) => this.sdk.joinGroup(group);
  /**
   * Here and in checkMsgBySdk, text is the string passed in and hides the imported text().
   */
  setClipboardData = (text: string, done?: (isCopied: boolean) => void) => this.sdk.setClipboardData(text, done);
  getLauncherData = () => this.sdk.getLauncherData();
  watchAD = (id: number, params?: unknown) => this.sdk.watchAD(id, params);
  KeFu = () => this.sdk.KeFu();
  openURL = (url: string) => this.sdk.openURL(url);

  getIsIosCheck = () => this.sdk.iosCheck();
  getIsMiniGameIosCheck = () => this.sdk.miniGameIosCheck();
  getIsAudit = () => this.sdk.getIsAudit();
  getIsChangeImg = () => this.sdk.getChangeImg();
  getIsMsgCheck = () => this.sdk.getIsMsgCheck();
  checkMsgBySdk = (text: string, done: (pass: boolean) => void) => this.sdk.checkMsgBySdk(text, done);
  checkSensitiveWordsInClient = () => this.sdk.checkSensitiveWordsInClient();
}

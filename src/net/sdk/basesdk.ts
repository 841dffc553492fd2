// Base of the channel adapters. It serves the builds with account and password itself; other adapters override what their platform offers.
import type { Order } from '../../../content/protocol/Topup';
import { type Node, platform, type Socket } from '../../engine';
import { trustedAddress, wholeAddress } from '../../foundation/addresses';
import { type RowOf, text } from '../../foundation/clientdb';
import { webCopyString } from '../../foundation/clipboard';
import { LOGIN_MSG, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { configEnum, SDK_ENUM } from '../../foundation/urlconfig';
import { GAME_EVT_DEF } from '../../rules/constants';
import { httpproxy } from '../httpproxy';
import { isGuest, logindata, type myserdata, sessionKey } from '../logindata';
import { loginsteps } from '../loginsteps';
import { serveChannels } from './adapters';
import type { Place, Switch, SwitchFile } from './switchfile';

/** The identity that is sent to the login server. Never written to the console. */
export interface LoginRecord {
  aname?: string | null;
  userId?: string;
  session?: string;
  channelId?: string | number;
  channel?: number;
  idfa?: null;
  idfv?: null;
  /** The password as the player typed it; only ever sent to a safe address. */
  passwd?: string;
  /** He comes back to an account that exists: a slip of the finger must not make another. */
  returns?: boolean;
  [more: string]: unknown;
}

/** What a request brought; null when no answer came. */
export type Answer = { data: unknown } | null;

export type { Order };
/** The row of table topup that an order buys. */
export type Product = RowOf<'topup'>;

/** How an adapter learns what the publisher has switched on. */
export interface Remote {
  file?: Place;
  /** Switches read from the file: those of takes are off when the file omits them, those of takesIfGiven then keep their value. */
  takes?: readonly Switch[];
  takesIfGiven?: readonly Switch[];
  /** The file may silence the console. */
  closesLog?: boolean;
  /** Without a file, a tester's overrides in the local storage apply. */
  hasOverrides?: boolean;
  /** The server list is requested at once; otherwise the platform's login requests it. */
  asksWorld?: boolean;
}

/** Time-out of a request to the login server, in milliseconds. */
const REQUEST_MS = 10_000;

export class basesdk {
  protected readonly remote: Remote = { hasOverrides: true, asksWorld: true };
  protected channel = 0;
  /** The login server's address, ending in a slash. */
  protected url = '';
  protected ws: Socket | null = null;
  protected ws_chat: Socket | null = null;
  /** The two store-review modes. */
  protected isMiniGameIosCheck = false;
  protected isIosCheck = false;
  protected isOpenAD = false;
  /** The remote configuration is done; a login asked for earlier waits for it. */
  protected isFinsh = false;
  protected isCome = false;
  protected isForce = false;
  protected isSdkCheckMsg = false;
  protected isAudit = false;
  protected isNewAutoLogin = false;
  protected _loginBgRes = 'ui/loginbg/startup_005';
  protected isLoginOut = false;
  protected channelStr = '0';
  protected isChangeImg = false;

  // ---- set-up ----

  /** Whether the page, platform or app that the adapter speaks to is present. */
  hasHost(): boolean {
    return true;
  }

  /** An adapter's own set-up, run at the end of initData. */
  init(): void {}

  initData(): void {
    const config = configEnum.getGameConfig();
    this.channel = configEnum.getChannel();
    if (config?.loginRes) this._loginBgRes = config.loginRes;
    this.url = wholeAddress(config?.loginUrl ?? '/');
    this.init();
  }

  /** Loads the remote configuration; the login begins when it is done. */
  checkIsRomte(): void {
    const url = this.remote.file?.(configEnum.getGameConfig() ?? {});
    if (!url) {
      if (this.remote.hasOverrides) this.takeOverrides();
      this.configured();
      return;
    }
    httpproxy.instance.readSwitchFile(url, file => {
      this.takeSwitches(file);
      httpproxy.instance.evtRequest(GAME_EVT_DEF.REQUEST_GAMEJSON);
      this.configured();
    });
  }

  private takeOverrides(): void {
    const { storage } = platform;
    this.url = trustedAddress(storage.get('loginUrl')) ?? this.url;
    if (storage.get('isNewAutoLogin') === 'true') this.isNewAutoLogin = true;
    if (storage.get('isAudit') === 'true') this.isAudit = true;
    this._loginBgRes = storage.get('loginRes') || this._loginBgRes;
  }

  protected takeSwitches(file: SwitchFile): void {
    const { takes = [], takesIfGiven = [], closesLog } = this.remote;
    if (closesLog && file.isCloseLog) console.log = () => {};
    this.url = trustedAddress(file.svrUrl) ?? this.url;
    if (platform.os === 'ios') {
      this.isIosCheck = !!file.isIosCheck;
      this.isMiniGameIosCheck = !!file.isMiniGameIosCheck;
    }
    for (const name of takes) this[name] = !!file[name];
    for (const name of takesIfGiven) this[name] = !!(file[name] ?? this[name]);
  }

  private configured(): void {
    this.isFinsh = true;
    if (this.remote.asksWorld) httpproxy.instance.loginEnterFunc();
    emit(UI_EVT.GET_REMOTE_CONFIG);
    if (!this.isCome) return;
    this.isCome = false;
    this.login(this.isForce);
  }

  /** Starts the platform's own SDK; called once the agreement is accepted. */
  initSDK(): void {}

  getChannel(): number {
    return this.channel;
  }
  getURL(): string {
    return this.url;
  }
  getLoginBgRes(): string {
    return this._loginBgRes;
  }
  /** The agreement box must be ticked before the login. */
  getNeedXy(): boolean {
    return true;
  }
  getNeedXYEveryTime(): boolean {
    return false;
  }
  /** Whether the agreement box is ticked for a player who has never seen it. */
  getIsXyTicked(): boolean {
    return false;
  }
  iosCheck(): boolean {
    return this.isIosCheck;
  }
  miniGameIosCheck(): boolean {
    return this.isMiniGameIosCheck;
  }
  getChangeImg(): boolean {
    return this.isChangeImg;
  }
  getIsAudit(): boolean {
    return this.isAudit;
  }
  getSubChannel(): string {
    return this.channelStr;
  }

  // ---- login ----

  getLoginData(): LoginRecord {
    const { typed } = loginsteps.instance;
    const { nowid, password: known } = logindata.instance;
    // the stored one only until the login has begun: another tab may have turned to another account since
    const { name: aname, password } = typed ?? { name: nowid || platform.storage.get('nowid'), password: known };
    const session = platform.storage.get(sessionKey(aname ?? '')) ?? undefined;
    return { aname, idfa: null, idfv: null, passwd: password || undefined, session, returns: (typed && !password) || undefined };
  }

  /** Whoever logs in without an account plays as a guest. */
  takesGuests(): boolean {
    return false;
  }

  /** Logs in now, or as soon as the remote configuration is done. */
  beforeLogin(force = false): void {
    if (this.isFinsh) {
      this.login(force);
    } else {
      this.isCome = true;
      this.isForce = force;
    }
  }

  login(_force?: boolean): void {
    this.isLoginOut = false;
    httpproxy.instance.loginLoginServer();
  }

  /** Called when the login server has accepted the account: stores its session token. */
  loggedIn({ time, loginToken }: myserdata): void {
    platform.storage.set(sessionKey(logindata.instance.nowid), `${time} ${loginToken}`);
  }

  /** Called when the server no longer has the account, as after a new save. A guest can't register, so he begins anew under his name; tells whether he does. */
  beginAnew(): boolean {
    const { nowid } = logindata.instance;
    if (!isGuest(nowid)) return false;
    platform.storage.remove(sessionKey(nowid));
    this.login();
    return true;
  }

  loginSuccess(): void {
    emit(LOGIN_MSG.SHOW_RELOGIN, false);
  }

  loginFail(): void {
    tipsmanager.instance.flyMsg(text('loginFailed'));
    emit(LOGIN_MSG.SHOW_RELOGIN, true);
  }

  logout(): void {}

  getIsLoginOut(): boolean {
    return this.isLoginOut;
  }

  /** New players are taken into a server without being asked. */
  getIsNewAutoLogin(): boolean {
    if (this.isAudit || !this.isNewAutoLogin) return false;
    const [last] = logindata.instance.getLoginTrack();
    return last === undefined || !logindata.instance.getGameServerData(last);
  }

  /** Quits. A page can't close itself, so it starts again. */
  exitGame(_flag: string): void {
    platform.restart();
  }

  // ---- HTTP and sockets ----

  /** HTTP GET. done hears every outcome exactly once. */
  request(url: string, done: (answer: Answer) => void): void {
    let open = true;
    const finish = (answer: Answer) => {
      if (!open) return;
      open = false;
      platform.clearTimeout(timeout);
      done(answer);
    };
    const timeout = platform.setTimeout(() => finish(null), REQUEST_MS);
    // encodeURI() takes a # for the end of the address
    platform.http.get(encodeURI(url).replaceAll('#', '%23'), (status, text) => finish(status >= 200 && status < 400 ? parse(text) : null));
  }

  initSocket(
    url: string,
    onOpen: Socket['onopen'],
    onMessage: Socket['onmessage'],
    onClose: Socket['onclose'],
    onError: Socket['onerror'],
    isChat: boolean,
  ): Socket {
    const socket = platform.socket(url);
    socket.onopen = onOpen;
    socket.onmessage = onMessage;
    socket.onclose = onClose;
    socket.onerror = onError;
    if (isChat) this.ws_chat = socket;
    else this.ws = socket;
    return socket;
  }

  /** Sends on the game or the chat socket; a message to a socket that isn't open is dropped. */
  sendSocketMsg(message: object, isChat: boolean): void {
    const socket = isChat ? this.ws_chat : this.ws;
    if (socket?.readyState === 1) socket.send(JSON.stringify(message));
  }

  // ---- sound through the platform ----

  playBgMusic(_path: string): void {}
  setMusicVolume(_volume: number): void {}
  resumeBgMusic(_path: string): void {}
  stopBgMusic(): void {}
  playPetSay(_path: string): void {}
  stopPetSay(): void {}
  pauseBgMusic(): void {}

  // ---- payment, reports, sharing and what else a platform may offer ----

  pay(_order: Order, _row: Product): void {}
  /** Orders are paid with real money. An account of this server gets its goods at once. */
  takesMoney(): boolean {
    return false;
  }
  getDeviceId(): string {
    return '';
  }
  /** Reports a role event, one of EVENT_ROLE. */
  uprole(_event: number): void {}
  reportBoss(_record: object): void {}
  subscribeWechat(): void {}
  share(_params?: unknown): void {}
  getFriendList(): void {}
  sendAppToFriend(_params?: unknown): void {}
  /** A message to the platform's own program that draws the list of friends. */
  postToFriendList(_message: object): void {}
  showGameClub(_node: Node): void {}
  hideGameClub(): void {}
  collectGame(_kind?: unknown): void {}
  requestPermissions(): void {}
  joinGroup(_group: string): void {}
  KeFu(): void {}
  openURL(_url: string): void {}
  /** What the game was opened with, for instance from an invitation. */
  getLauncherData(): { query?: Readonly<Record<string, string>> } | undefined {
    return undefined;
  }
  setClipboardData(text: string, done?: (isCopied: boolean) => void): void {
    webCopyString(text, done);
  }

  /** For host pages that report a finished share. */
  onShareCallback(): void {
    emit(UI_EVT.UI_SHARE_CALLBACK);
  }
  onAddToFavoriteCallback(): void {
    emit(UI_EVT.UI_ADDFAVORITE_CALLBACK);
  }

  /** Shows a rewarded video. */
  watchAD(_id: number, _params?: unknown): void {
    if (!this.isOpenAD) tipsmanager.instance.flyMsg(text('thisIsNotOpenYet'));
  }

  // ---- what players write ----

  /** Texts go through the platform's check. */
  getIsMsgCheck(): boolean {
    return this.isSdkCheckMsg;
  }
  checkMsgBySdk(_text: string, done: (pass: boolean) => void): void {
    done(true);
  }
  /** Texts go through the client's own word list. */
  checkSensitiveWordsInClient(): boolean {
    return true;
  }
}

function parse(text: string | null): Answer {
  try {
    return { data: JSON.parse(text ?? '') };
  } catch {
    return null;
  }
}

// The builds with account and password have nothing of their own.
serveChannels(basesdk, SDK_ENUM.Business, SDK_ENUM.Sylvek_android);

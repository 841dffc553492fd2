// The login server: where the game servers are, who may log in, and what's new.
import { platform } from '../engine';
import { text } from '../foundation/clientdb';
import { LOGIN_MSG, NET_EVT, UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { tipsmanager } from '../foundation/tipsmanager';
import { configEnum } from '../foundation/urlconfig';
import { GAME_EVT_DEF } from '../rules/constants';
import { isPrivate } from '../rules/passwords';
import { errorcodedef } from './errorcodedef';
import { type gameserverdata, logindata, type myserdata, type NoticeRow } from './logindata';
import { loginerrors } from './loginerrors';
import { loginsteps } from './loginsteps';
import type { Answer } from './sdk/basesdk';
import type { SwitchFile } from './sdk/switchfile';
import { sdkmanager } from './sdkmanager';

/** Every answer of the login server; code is "success" or an error name. */
export interface Reply<T = unknown> {
  code: string;
  message?: string;
  time?: number;
  data: T;
}

interface WorldInfo {
  gameServerList: gameserverdata[];
  userProtoList: unknown;
  isRegister: number | string;
  isOpenPay: number | string;
  noticeList?: { notice_url?: string };
  chatSvrList?: { chat_svr_url?: string };
}

export class httpproxy {
  static readonly instance = new httpproxy();

  /** Milestones of the start, one of GAME_EVT_DEF; a place for a publisher's statistics. */
  evtRequest(_id: (typeof GAME_EVT_DEF)[keyof typeof GAME_EVT_DEF]): void {}

  sendHttpMsg(url: string, handler: (reply: Reply<never> | null) => void): void {
    sdkmanager.instance.request(url, (answer: Answer) => handler(replyOf(answer)));
  }

  /** Fetches the channel's switch file. The login can't go on without it, so after a failure the player may try again. */
  readSwitchFile(url: string, done: (file: SwitchFile) => void): void {
    sdkmanager.instance.request(url, answer => {
      if (answer?.data && typeof answer.data === 'object') done(answer.data);
      else loginerrors.instance.showError(null, () => this.readSwitchFile(url, done));
    });
  }

  // ---- the world: servers, switches, notices ----

  loginEnterFunc(): void {
    const { instance } = sdkmanager;
    this.evtRequest(GAME_EVT_DEF.REQUEST_WORLD);
    const update = instance.getIsHttps() ? 'world/update2' : 'world/update';
    const query = `platform=${platformName()}&channel=${instance.getChannel()}&systemOS=${platform.os}&gameVer=${configEnum.getGameVer()}`;
    this.sendHttpMsg(`${instance.getURL_STR()}${update}?${query}`, reply => this.loginInfoHandle(reply));
  }

  loginInfoHandle(reply: Reply<{ worldInfo: string }> | null): void {
    if (reply?.code !== 'success') {
      loginerrors.instance.showError(reply, () => this.loginEnterFunc());
      return;
    }
    const account = sdkmanager.instance.getLoginData().aname ?? '';
    const url = `${reply.data.worldInfo}?gmaccount=${account}&systemOS=${platform.os}&platform=${platformName()}`;
    this.sendHttpMsg(url, info => this.returnSerInfoHandle(info));
  }

  returnSerInfoHandle(reply: Reply<WorldInfo> | null): void {
    if (reply?.code !== 'success') {
      loginerrors.instance.showError(reply, () => (reply ? sdkmanager.instance.exitGame() : this.loginEnterFunc()));
      return;
    }
    const { gameServerList, userProtoList, isRegister, isOpenPay, noticeList, chatSvrList } = reply.data;
    const login = logindata.instance;
    // The switches first: the list may take the player straight into a server.
    login.isOpenRegister = Number(isRegister) !== 0;
    login.isOpenPay = Number(isOpenPay) !== 0;
    login.setUserProtoUrl(userProtoList);
    login.setServerListSucess(true);
    login.setGameServerList(gameServerList);
    if (noticeList?.notice_url) this.sendHttpMsg(noticeList.notice_url, notices => this.returnNoticeInfoHandle(notices));
    if (chatSvrList?.chat_svr_url) login.chatUrl = chatSvrList.chat_svr_url;
    emit(NET_EVT.GER_SERVER_LIST, true);
  }

  returnNoticeInfoHandle(reply: Reply<string> | null): void {
    try {
      logindata.instance.updateNoticeData(JSON.parse(reply?.data ?? '') as NoticeRow[]);
    } catch {
      return;
    }
    emit(UI_EVT.GET_NOTICEDATA_SUC);
  }

  // ---- the account ----

  /** Logs in, or registers when a filled form waits. */
  loginLoginServer(): void {
    const { is_register, register_param } = logindata.instance;
    const form = is_register ? register_param : undefined;
    const data = form ?? sdkmanager.instance.getLoginData();
    if (data.passwd && !this.mayUsePasswords()) {
      this.dropTyped();
      return;
    }
    if (!form) tipsmanager.instance.hideLoadingTip();
    loginsteps.instance.isAsking = true;
    const answered = (reply: Reply<never> | null) => {
      loginsteps.instance.isAsking = false;
      if (form) this.RegisterInfoHandle(reply);
      else this.returnPlayerInfoHandle(reply);
      // unless it is asked again already
      if (reply?.code !== 'success' && !loginsteps.instance.isAsking) emit(LOGIN_MSG.NOT_IN);
    };
    this.sendHttpMsg(form ? this.httpformat('register', 'register', form) : this.httpformat('Login', 'login', data), loginsteps.instance.inTime(answered));
  }

  /** A typed account that was refused is forgotten, so that the next login is made with the current one. */
  private dropTyped(): void {
    if (!loginsteps.instance.typed) return;
    loginsteps.instance.begin();
    emit(LOGIN_MSG.SELECT_ID);
  }

  /** Whether passwords are safe on the way to the login server. */
  get takesPasswords(): boolean {
    return isPrivate(sdkmanager.instance.getURL_STR());
  }
  /** The same, and tells the player when not. Ask before he types one. */
  mayUsePasswords(): boolean {
    if (!this.takesPasswords) tipsmanager.instance.flyMsg(text('addressNotEncrypted'));
    return this.takesPasswords;
  }

  /** The URL of an account request; extra is the rest of the query. */
  httpformat(mod: string, act: string, data: object = {}, extra: object = { uuid: '', token: '', tm: platform.now(), ver: configEnum.getGameVer() }): string {
    const rest = Object.entries(extra).map(([key, value]) => `&${key}=${value}`);
    return `${sdkmanager.instance.getURL_STR()}Account/Login?params=${JSON.stringify({ ...data, mod, act })}${rest.join('')}`;
  }

  returnPlayerInfoHandle(reply: Reply<myserdata> | null): void {
    if (!reply) {
      loginerrors.instance.showError(null, () => this.loginLoginServer());
    } else if (reply.code === 'platform_auth_invalid_code') {
      this.ticketRefused();
    } else if (reply.code === 'common_account_not_found' && this.makeAgain()) {
      // anybody else is told to register
    } else if (reply.code !== 'success' && sdkmanager.instance.getLoginType() === 1) {
      // this channel has no login button to try again with
      loginerrors.instance.showError({ ...reply, code: '', message: wordsOf(reply) }, () => sdkmanager.instance.sdkClassLogin());
    } else if (reply.code === 'login_token_timeout' || reply.code === 'common_game_token') {
      this.passwordRefused(reply);
    } else {
      if (reply.code === 'success') {
        logindata.instance.keepTyped();
        sdkmanager.instance.loggedIn(reply.data);
        logindata.instance.initMySerData(reply);
      } else this.dropTyped();
      this.say(reply);
    }
  }

  /** Handles a password that was wrong, or one that is missing because the login that stood in for it has ended: then the player is asked for it. */
  private passwordRefused(reply: Reply): void {
    const isAsked = !!loginsteps.instance.typed;
    this.dropTyped();
    if (!this.takesPasswords) {
      tipsmanager.instance.flyMsg(text('accountNeedsPassword'));
      return;
    }
    this.say(reply);
    if (!isAsked) emit(LOGIN_MSG.SHOW_REGISTER, logindata.instance.nowid);
  }

  /** Makes an account that the login server doesn't know: one whose registration was lost on the way, or a guest's. */
  private makeAgain(): boolean {
    if (!loginsteps.instance.typed) return sdkmanager.instance.beginAnew();
    const isLost = loginsteps.instance.isToRegisterAgain();
    if (isLost) this.loginLoginServer();
    return isLost;
  }

  /** Handles a refused ticket. It may just have expired, so a channel without a login screen fetches a new one by itself, once. */
  private ticketRefused(): void {
    const sdk = sdkmanager.instance;
    if (sdk.getLoginType() === 1 && loginsteps.instance.isToRenewTicket()) sdk.login(true);
    else loginerrors.instance.showFailure('loginFailed', () => sdk.sdkClassLogin());
  }

  RegisterInfoHandle(reply: Reply | null): void {
    if (!reply) {
      loginsteps.instance.registrationLost();
      loginerrors.instance.showError(null, () => this.loginLoginServer());
      return;
    }
    if (reply.code === 'success') logindata.instance.keepTyped();
    else this.dropTyped();
    this.say(reply);
  }

  // ---- telling the player ----

  private say(reply: Reply): void {
    const words = wordsOf(reply);
    if (words) tipsmanager.instance.flyMsg(words);
  }
}

function wordsOf({ message, code, data }: Reply): string {
  const { wait, staysOpen } = (data ?? {}) as { wait?: number; staysOpen?: true };
  if (staysOpen) return text('passwordNotKept');
  return message || (wait ? text('waitForPassword', wait) : errorcodedef.instance.getTextByErrorCode(code));
}

const platformName = () => (platform.isNative ? 'native' : 'web');

function replyOf(answer: Answer): Reply<never> | null {
  const reply = answer?.data as Reply<never> | null | undefined;
  return typeof reply?.code === 'string' || reply?.data ? reply : null;
}

// The client's one connection to the game server: handshake, heartbeat, waiting for answers, reconnecting, and the server's clock.
// Whatever happens to the connection, either the player is back in the game or a question stands on the screen (connectiontip).
import { platform, type Socket } from '../engine';
import { type TextName, text } from '../foundation/clientdb';
import { UI_EVT } from '../foundation/eventdef';
import { emit } from '../foundation/eventmanager';
import { lanmanager } from '../foundation/lanmanager';
import { ASK, tipsmanager } from '../foundation/tipsmanager';
import { clamp } from '../rules/maths';
import { reckonIn } from '../rules/time';
import { connectiontip } from './connectiontip';
import { logindata } from './logindata';
import { battle } from './ports';
import { sdkmanager } from './sdkmanager';
import { line } from './waiting';

export const kSocketMsgTypeHeart = 1;
export const kSocketMsgTypeSys = 2;
export const kSocketMsgTypeUser = 3;

/** Logged in to the game server, or no connection tried yet. */
export const kSocketNetStatusOk = 0;
export const kSocketNetStatusClose = 1;
export const kSocketNetStatusError = 2;
/** The server has answered the handshake; the login to it is pending. */
export const kSocketNetStatusConnet = 3;

/** One frame on the wire. TIME is the server's, in seconds. */
interface socketmsg {
  MSG_TYPE: number;
  CLIENT_ID?: number;
  MSG_DATA?: unknown[];
  TIME?: number;
  /** The number of a report, see reports.ts. */
  REPORT?: number;
  /** In the answer to the login: the time zone of the server's days, and whether it remembers the numbers of reports. */
  TIME_ZONE?: string;
  KNOWS_REPORTS?: boolean;
}

const HEART_MS = 60_000;
const MASK_MS = 5_000;
const TIMEOUT_MS = 20_000;
/** Further requests postpone the time-outs only until the oldest unanswered one has waited this many milliseconds. */
const PATIENCE_MS = 10_000;
/** How long the server may take to answer a heartbeat when the page is shown again. */
const WAKE_MS = 3_000;
/** How long the phone's own line may take to come back then. */
const WAKING_MS = 10_000;
/** Automatic reconnections before the player is asked, for a server that accepts connections and drops them at once. */
const MAX_RECONNECTS = 3;

export class socketmanager {
  private static _instance?: socketmanager;
  static get instance(): socketmanager {
    socketmanager._instance ??= new socketmanager();
    return socketmanager._instance;
  }

  readonly kSocketMsgTypeSysDefs = { hello: 1, reconnect: 2, loginGameServer: 3, heart: 4, error: 5 } as const;
  readonly kSocketMsgTypeSysErrCode = { serverFull: 1, checkFail: 2, loginInvalid: 3, paramsInvalid: 4, registerFull: 5, serverClose: 7 } as const;

  /** Where the data of user frames goes, [] when the server only says that a request is done; the protocol registry sets it. */
  onUserData: (list: readonly unknown[]) => void = () => {};

  ws: Socket | null = null;
  netStatus: number = kSocketNetStatusOk;

  private _clientID = 0;
  private _canConnectAgain = true;
  private _reconnects = 0;
  /** The server has answered this socket's handshake; a login that was asked for earlier waits for that. */
  private _isGreeted = false;
  private _isLoginWaiting = false;
  private readonly _tip = new connectiontip();

  private heartScheduler = 0;
  private maskScheduler = 0;
  private timeoutScheduler = 0;
  private wakeScheduler = 0;
  /** When the page was last shown again, in milliseconds. */
  private wokenAt = 0;
  /** When the wait for the server's answer began, in milliseconds. */
  private waitingSince?: number;

  private _lastServerTime = 0;
  private _timeTaken = platform.now();

  private constructor() {
    line.sendBeat = () => {
      if (this.netStatus === kSocketNetStatusOk) this.send(kSocketMsgTypeSys, [this.kSocketMsgTypeSysDefs.heart]);
    };
    platform.onShow(() => this.wake());
  }

  // ---- opening and closing ----

  connect(): void {
    this._canConnectAgain = true;
    const server = logindata.instance.getGameServerData();
    if (!server?.host || !server.port) {
      console.log('=== socket serverUrl is nil');
      return;
    }
    const scheme = sdkmanager.instance.getIsHttps() ? 'wss' : 'ws';
    const url = `${scheme}://${server.proxyHost || server.host}:${server.proxyPort || server.port}?ServerHost=${server.host}&ServerPort=${server.port}&lan=${lanmanager.instance.lanCode}`;
    this.unregisterWs();
    this.ws = sdkmanager.instance.initSocket(
      url,
      () => this.onOpen(),
      event => this.onMessage(event.data),
      () => this.onClose(),
      () => this.onError(),
      false,
    );
    this.awaitAnswer();
    console.log(`=== socket connect : ${url}`);
  }

  /** Closes without reconnecting. */
  close(): void {
    this.unregisterWs();
    this._isLoginWaiting = false;
    this._tip.close();
    this.hideMask();
    battle.leave();
  }

  setClientID(id: number): void {
    this._clientID = id;
  }

  getClientID(): number {
    return this._clientID;
  }

  /** The player is being asked about the connection. */
  get isAsking(): boolean {
    return this._tip.isOpen;
  }

  /** The server owes an answer, or the connection is lost. */
  get isAway(): boolean {
    return this.waitingSince !== undefined || this.isAsking || this.netStatus !== kSocketNetStatusOk;
  }

  private unregisterWs(): void {
    const ws = this.ws;
    this.ws = null;
    this._isGreeted = false;
    this.clearAllInterval();
    if (!ws) return;
    ws.onopen = ws.onmessage = ws.onclose = ws.onerror = null;
    if (ws.readyState !== 3) ws.close();
  }

  private onOpen(): void {
    console.log('gameSocket open');
    this.stopHeart();
    const { hello, reconnect } = this.kSocketMsgTypeSysDefs;
    // Only a fresh start sends the handshake: its answer doesn't lead to a login, so a player in the game would be left outside.
    if (this.netStatus === kSocketNetStatusOk && !this._clientID) {
      this.write(kSocketMsgTypeSys, [hello]);
      this.netStatus = kSocketNetStatusConnet;
    } else {
      if (this.netStatus === kSocketNetStatusOk) this.netStatus = kSocketNetStatusConnet;
      this.write(kSocketMsgTypeSys, [reconnect]);
    }
  }

  private onClose(): void {
    console.log('gameSocket close');
    emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
    this.netStatus = kSocketNetStatusClose;
    this.clearAllInterval();
    if (!this._canConnectAgain) return;
    const tries = ++this._reconnects;
    if (tries > MAX_RECONNECTS) this.showConnectAgainTip();
    else if (tries === 1 || !this.isWaking) this.connect();
    else this.wakeScheduler = platform.setTimeout(() => this.connect(), 1000 * tries);
  }

  private onError(): void {
    console.log('gameSocket error');
    emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
    this.netStatus = kSocketNetStatusError;
    // what died in the player's pocket is connected anew by the close that follows
    if (!this.isWaking) this.showConnectAgainTip();
  }

  /** The page is shown again. If the phone has slept, the connection may have died unnoticed: then it is made anew, without a question. */
  private wake(): void {
    if (!this.ws || !this._clientID) return;
    this.wokenAt = platform.now();
    const wasAsked = this._tip.isOpen;
    this._tip.takeFirst();
    if (wasAsked || this.netStatus !== kSocketNetStatusOk) return;
    this.stopWaiting();
    platform.clearTimeout(this.wakeScheduler);
    line.beat();
    this.wakeScheduler = platform.setTimeout(() => this.onClose(), WAKE_MS);
  }

  private get isWaking(): boolean {
    return platform.now() - this.wokenAt < WAKING_MS;
  }

  // ---- sending ----

  /** User frames go out only while logged in; otherwise they are dropped, and the wait mask says that the connection is being made again. */
  send(type: number, data: readonly unknown[], report?: number): void {
    if (this._tip.isOpen) return;
    if (type !== kSocketMsgTypeUser) {
      this.write(type, data);
    } else if (this.netStatus === kSocketNetStatusOk) {
      this.write(type, data, report);
      // a late request of a feature, after the return to the login scene, gets no answer to wait for
      if (this.ws) this.awaitAnswer();
    } else if (this.ws) {
      this.showMask();
    }
  }

  /** Logs in to the game server, once it has answered the handshake; connects first when there is no connection any more. */
  requestEnterGameServer(): void {
    this._isLoginWaiting = !this._isGreeted;
    if (!this.ws) this.connect();
    if (this._isLoginWaiting) return;
    const { aUUID, myData } = logindata.instance;
    const login = [this.kSocketMsgTypeSysDefs.loginGameServer, aUUID, myData?.time, myData?.loginToken, logindata.instance.getGameServerData()?.gameID, ''];
    sdkmanager.instance.sendSocketMsg({ MSG_TYPE: kSocketMsgTypeSys, MSG_DATA: login }, false);
    this.awaitAnswer();
  }

  /** Starts the time-outs for the server's answer: the wait mask after 5 s, the question after 20 s. A later call restarts them, within PATIENCE_MS. */
  awaitAnswer(): void {
    const since = this.waitingSince ?? platform.now();
    const left = since + PATIENCE_MS - platform.now();
    this.stopWaiting();
    this.waitingSince = since;
    this.maskScheduler = platform.setTimeout(() => this.showMask(), clamp(left, 0, MASK_MS));
    this.timeoutScheduler = platform.setTimeout(() => this.showConnectAgainTip(), clamp(left + TIMEOUT_MS, 0, TIMEOUT_MS));
  }

  private write(type: number, data: readonly unknown[], report?: number): void {
    sdkmanager.instance.sendSocketMsg({ MSG_TYPE: type, CLIENT_ID: this._clientID || 0, MSG_DATA: data, REPORT: report }, false);
  }

  // ---- receiving ----

  private onMessage(text: string): void {
    const msg = parseFrame(text);
    if (msg?.MSG_TYPE === kSocketMsgTypeSys) this.onSysMessage(msg);
    else if (msg?.MSG_TYPE === kSocketMsgTypeUser) this.onUserMessage(msg);
  }

  private onUserMessage(msg: socketmsg): void {
    this.stopWaiting();
    try {
      this.onUserData(msg.MSG_DATA ?? []);
    } finally {
      if (msg.TIME) {
        this._lastServerTime = msg.TIME;
        this._timeTaken = platform.now();
      }
      this.hideMask();
    }
  }

  private onSysMessage({ MSG_DATA = [], TIME_ZONE, KNOWS_REPORTS = false }: socketmsg): void {
    const [kind, value] = MSG_DATA;
    const { hello, reconnect, loginGameServer, heart, error } = this.kSocketMsgTypeSysDefs;
    // a slow connection is made after all, as "Reconnect" would have it
    if (kind !== heart && kind !== error && this._tip.withdraw()) this._canConnectAgain = true;
    if (kind === hello || kind === reconnect) {
      this.stopWaiting();
      this.hideMask();
      this.netStatus = kSocketNetStatusConnet;
      this._isGreeted = true;
      if (kind === reconnect || this._isLoginWaiting) this.requestEnterGameServer();
      emit(UI_EVT.CANCAL_DISCONNECT);
      emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: true });
    } else if (kind === loginGameServer) {
      this.stopWaiting();
      this.netStatus = kSocketNetStatusOk;
      this._clientID = Number(value);
      reckonIn(TIME_ZONE);
      line.knowsReports = KNOWS_REPORTS;
      this._reconnects = 0;
      this.startHeart();
      emit(UI_EVT.LOAD_ENTER_GAME);
      this.hideMask();
      line.onReturn();
    } else if (kind === heart) {
      platform.clearTimeout(this.wakeScheduler);
      line.onBeat();
    } else if (kind === error) {
      this.onSysError(Number(value));
    }
  }

  private onSysError(code: number): void {
    const { serverFull, checkFail, loginInvalid, registerFull, serverClose } = this.kSocketMsgTypeSysErrCode;
    const bodies: Record<number, TextName> = {
      [serverFull]: 'serverFullWait',
      [checkFail]: 'loginNotVerified',
      [loginInvalid]: 'loginExpired',
      [registerFull]: 'serverFullNoNewPlayers',
      [serverClose]: 'serverClosed',
    };
    this.showBackLoginTip('leavingNotice', bodies[code] ?? 'connectionWrong');
    emit(UI_EVT.LOGIN_ENTER_GAME, { isSuccess: false });
    this.clearAllInterval();
  }

  // ---- telling the player ----

  /** Tells the player that the connection is over for good; the one button leads to the login scene. */
  showBackLoginTip(title: TextName, body: TextName): void {
    this._canConnectAgain = false;
    this.hideMask();
    this._tip.ask({
      title: text(title),
      body: text(body),
      button1: text('connectionOk'),
      button2: '',
      mode: ASK.ONLY_SECOND,
      answer: () => {
        this.netStatus = kSocketNetStatusOk;
        sdkmanager.instance.setIsAgainLogin();
        sdkmanager.instance.resetLogin();
      },
    });
  }

  private showConnectAgainTip(): void {
    this._canConnectAgain = false;
    this.hideMask();
    // No more is sent under the question. So when this heartbeat is answered, the line holds and owes nothing: "Reconnect" makes good what was held back.
    line.beat(() => this._tip.takeFirst());
    this._tip.ask({
      title: text('systemNotice'),
      body: text('connectionShaky'),
      button1: text('reconnect'),
      button2: text('backToLogin'),
      mode: ASK.FIRST_GOLDEN,
      answer: button => {
        sdkmanager.instance.setIsAgainLogin();
        if (button !== 1) {
          sdkmanager.instance.resetLogin();
          return;
        }
        this._reconnects = 0;
        this.connect();
        battle.leave();
      },
    });
    this.clearAllInterval();
  }

  showMask(): void {
    tipsmanager.instance.showLoadingTip();
  }

  hideMask(): void {
    tipsmanager.instance.hideLoadingTip();
  }

  // ---- heartbeat and timers ----

  private startHeart(): void {
    this.stopHeart();
    this.heartScheduler = platform.setInterval(() => line.beat(), HEART_MS);
  }

  private stopHeart(): void {
    platform.clearInterval(this.heartScheduler);
  }

  private stopWaiting(): void {
    this.waitingSince = undefined;
    platform.clearTimeout(this.maskScheduler);
    platform.clearTimeout(this.timeoutScheduler);
  }

  private clearAllInterval(): void {
    platform.clearTimeout(this.wakeScheduler);
    this.stopHeart();
    this.stopWaiting();
  }

  // ---- the server's clock ----

  /** The server's time in whole seconds. It runs on in real seconds, whatever the speed of a battle and also in the background. */
  getNowServerTime(): number {
    return Math.floor(this._lastServerTime + (platform.now() - this._timeTaken) / 1000);
  }
}

/** Parses a frame; null for a malformed one, which is ignored. */
function parseFrame(text: string): socketmsg | null {
  try {
    const msg = JSON.parse(text);
    return typeof msg === 'object' && (msg?.MSG_DATA === undefined || Array.isArray(msg.MSG_DATA)) ? msg : null;
  } catch {
    return null;
  }
}

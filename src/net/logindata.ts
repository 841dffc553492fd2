// What the login has fetched and what the player chose during it: accounts, servers, switches, notices.
import { platform } from '../engine';
import { textOf } from '../foundation/clientdb';
import { getRandomNum } from '../foundation/dice';
import { loginsteps, type TypedAccount } from './loginsteps';
import { login } from './ports';

/** States of a game server, as the server list gives them. */
export const KServerState = { Maintain: 0, Normal: 1, Recommend: 2 } as const;
export const KServerActive = { Normal: 1, Hot: 2, Full: 3 } as const;

/** One game server. */
export interface gameserverdata {
  gameID: number;
  name: string;
  host: string;
  port: number;
  /** Where the socket connects to, when it isn't the game server itself. */
  proxyHost?: string;
  proxyPort?: number;
  /** One of KServerState. */
  state: number;
  /** One of KServerActive. */
  activeState: number;
  isNewState?: number;
}

/** The login server's answer to an account. */
export interface myserdata {
  aUUID: string;
  loginToken: string;
  time: number;
  /** The account's roles by server id. */
  role_list?: Record<string, { power?: number }>;
  /** Servers that the account played on, the latest first. */
  loginTrack?: number[];
  [more: string]: unknown;
}

export interface NoticeRow {
  title: string;
  order: number;
  edit_time: unknown;
  content: string;
}
export interface Notice {
  title: string;
  order: number;
  edit_time: unknown;
  /** The rich text. */
  arr: [string];
}
interface Insert {
  insert: string;
  attributes?: { color?: string };
}

const MAX_ACCOUNTS = 3;
/** The remembered names are joined by &, and older entries have a password behind a #: in a name these stand as in an address. */
const toEntry = (name: string) => name.replace(/[%&#]/g, encodeURIComponent);
const fromEntry = (entry: string) => entry.split('#')[0].replace(/%2[356]/g, decodeURIComponent);

/** Prefix of a guest's account name. The generated name is the guest's only key, and nobody knows it by heart. */
export const GUEST = 'guest-';
export const isGuest = (name: string): boolean => name.toLowerCase().startsWith(GUEST);

/** Storage key of the session token from an account's last login on this device; it replaces the password, which is never stored. */
export const sessionKey = (account: string): string => `session_${account}`;

export class logindata {
  static readonly instance = new logindata();

  /** The current account. */
  nowid = '';
  /** The password of the current account, if it was typed since the game was opened. */
  password = '';

  myData: myserdata | null = null;
  aUUID = '';

  isOpenRegister = true;
  isOpenPay = true;
  /** The address of the chat server. */
  chatUrl = '';

  noticedata: Notice[] | null = null;

  private _serverList: gameserverdata[] | null = null;
  private _recommendServerList: gameserverdata[] = [];
  private _serverID = 0;
  private is_getServerList = false;
  private user_proto_url: unknown;

  // ---- accounts ----

  initNowId(): void {
    this.nowid = platform.storage.get('nowid') ?? '';
    if (!this.nowid && this.nowidarr.length) this.updateNowId(this.nowidarr[0]);
  }

  /** The accounts that this device remembers, the oldest first. Only names are ever stored. Always read anew, since another tab may have added one. */
  get nowidarr(): string[] {
    const names = (platform.storage.get('id') ?? '').split('&').map(fromEntry);
    return [...new Set(names.filter(name => name))];
  }

  /** The account that the player sees: the one that he has just typed, or the current one. */
  get shownid(): string {
    return loginsteps.instance.typed?.name ?? this.nowid;
  }

  updateNowId(name: string): void {
    this.forgetLogin();
    this.nowid = name;
    this.password = '';
    platform.storage.set('nowid', name);
  }

  /** Remembers an account as the latest. When the list is full the oldest is dropped, but never a guest. */
  updateId(name: string): void {
    const all = [...this.nowidarr.filter(known => known !== name), name];
    const named = all.filter(known => !isGuest(known)).slice(-MAX_ACCOUNTS);
    this.remember(all.filter(known => isGuest(known) || named.includes(known)));
  }

  deleteId(name: string): void {
    this.remember(this.nowidarr.filter(known => known !== name));
    if (this.nowid === name) this.updateNowId(this.nowidarr[0] ?? '');
  }

  /** An account that leaves the list wants its password from now on. A guest's login stays: it is his only proof that the account is his. */
  private remember(names: string[]): void {
    for (const name of this.nowidarr) if (!isGuest(name) && !names.includes(name)) platform.storage.remove(sessionKey(name));
    platform.storage.set('id', names.map(toEntry).join('&'));
  }

  /** Forgets the state of the last login when the login scene starts anew. */
  reset(): void {
    this.forgetLogin();
  }

  private forgetLogin(typed?: TypedAccount): void {
    this.myData = null;
    loginsteps.instance.begin(typed);
  }

  /** The next request logs in with this account. */
  typeAccount(name: string, password: string): void {
    this.forgetLogin({ name, password });
  }

  /** The next request registers the account of this form, whose values are URL-encoded. */
  setRegisterParam(form: Record<string, string>): void {
    this.forgetLogin({ name: decodeURIComponent(form.aname), password: decodeURIComponent(form.passwd), form });
  }
  get is_register(): boolean {
    return loginsteps.instance.isRegistering;
  }
  get register_param(): Record<string, string> | undefined {
    return loginsteps.instance.typed?.form;
  }

  /** The login server has accepted the account: one that was typed becomes the current one. */
  keepTyped(): void {
    const { typed } = loginsteps.instance;
    if (!typed) return;
    this.updateNowId(typed.name);
    this.updateId(typed.name);
    this.password = typed.password;
  }

  // ---- the login server's answer ----

  initMySerData(answer: { data: myserdata }): void {
    this.myData = answer.data;
    this.aUUID = answer.data.aUUID;
    if (this._serverList) login.success();
  }

  getMyData(): myserdata | null {
    return this.myData;
  }
  getLoginTrack(): number[] {
    return this.myData?.loginTrack ?? [];
  }
  getRole_list(): Record<string, { power?: number }> {
    return this.myData?.role_list ?? {};
  }
  /** The account has no role yet on the chosen server. */
  getIsNewPlayer(): boolean {
    return !this.getRole_list()[this._serverID];
  }

  // ---- servers ----

  /** A server's name may be the id of a text, as may the words of a notice: the login server doesn't know the reader's language. */
  setGameServerList(list: gameserverdata[]): void {
    this._serverList = list.map(server => ({ ...server, name: textOf(server.name) })).sort((a, b) => a.gameID - b.gameID);
    this._recommendServerList = this._serverList.filter(server => server.state === KServerState.Recommend);
    if (this.myData) login.success();
  }

  getGameServerList(): gameserverdata[] {
    return this._serverList ?? [];
  }
  getRecommendServerList(): gameserverdata[] {
    return this._recommendServerList;
  }
  /** The server of this id, or the chosen one. */
  getGameServerData(id: number = this._serverID): gameserverdata | undefined {
    return this._serverList?.find(server => server.gameID === Number(id));
  }
  getGameServerName(id?: number): string {
    return this.getGameServerData(id)?.name ?? '';
  }
  setGameServerID(id: number): void {
    this._serverID = Number(id);
  }
  getGameServerID(): number {
    return this._serverID;
  }
  /** Where a new player is sent: a recommended server, else the oldest. */
  getUpToDateGameSvrID(): number {
    const recommended = this._recommendServerList;
    const server = recommended.length ? recommended[getRandomNum(0, recommended.length - 1)] : this._serverList?.[0];
    return server?.gameID ?? 0;
  }
  setServerListSucess(flag: boolean): void {
    this.is_getServerList = flag;
  }
  getServerListSucess(): boolean {
    return this.is_getServerList;
  }

  // ---- agreement and notices ----

  setUserProtoUrl(list: unknown): void {
    this.user_proto_url = list;
  }
  getUserProtoUrl(): unknown {
    return this.user_proto_url;
  }

  /** Replaces the notices with these rows; if one of them can't be read, none is taken. */
  updateNoticeData(rows?: NoticeRow[]): void {
    if (!rows) return;
    this.noticedata = rows.map(({ edit_time, order, title, content }) => ({
      edit_time,
      order,
      title: textOf(title),
      arr: [this.getTxtToJson(JSON.parse(content).ops)],
    }));
  }

  /** The rich text of a notice's pieces. */
  getTxtToJson(ops: Insert[]): string {
    return ops
      .map(({ insert, attributes }) => (attributes?.color ? `<color=${attributes.color}>${textOf(insert)}</color>` : textOf(insert)))
      .join('')
      .replaceAll('\n', '<br/>')
      .replaceAll('\t', '  ');
  }
}

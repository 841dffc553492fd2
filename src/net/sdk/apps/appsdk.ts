// Base of the adapters for publishers' apps. The game calls the app's static methods with one text at most; the app answers later, on the adapter's global.
import { platform } from '../../../engine';
import { callApp } from '../../../foundation/nativeapp';
import { sdkmanager } from '../../sdkmanager';
import type { LoginRecord, Order, Product, Remote } from '../basesdk';
import { publishersdk, videoClaim } from '../publishersdk';
import { roleNow } from '../role';
import { onHost } from '../switchfile';

/** The type of the topup rows that sell Ingots, which the stores list by their amount. */
const INGOTS = 2;
const NO_GUILD = '无';
/** A store allows asking for permissions once in 48 hours. */
const PERMISSIONS_MS = 172_800_000;

/** The remote configuration of an Android app, which reads its switch file from this host. */
export const androidRemote = (host: string): Remote => ({ file: onHost(host), takesIfGiven: ['isAudit', 'isNewAutoLogin'], asksWorld: true });

export abstract class appsdk extends publishersdk {
  protected readonly needs = ['nativeApp'];

  protected _mem_id = '';
  protected _user_token = '';
  protected _deviceId = '';
  /** The last video that was asked for. */
  private _adID = 0;
  private _adParams = '';

  // ---- what the app calls ----

  /** answer: member, token and perhaps the device, joined by two stars. */
  sdkLoginBack(answer: string): void {
    const [member, token, device] = answer.split('**');
    this.admit(member, token, device);
  }

  protected admit(member: string, token: string, device?: string): void {
    this._mem_id = member;
    this._user_token = token;
    if (device) this._deviceId = device;
    this.isLoginOut = false;
    this.presentTicket();
  }

  sdkLoginoutBack(): void {
    this.isLoginOut = true;
    sdkmanager.instance.resetLogin();
  }

  SDK_getChannelBack(subChannel: string): void {
    this.channelStr = subChannel;
  }

  watchADBack(): void {
    if (this._adID) this.claimVideo(this._adID, this._adParams);
  }

  // ---- what the game calls ----

  protected identity(): LoginRecord {
    return { aname: platform.storage.get('nowid') ?? undefined, userId: this._mem_id, session: this._user_token };
  }

  getChannelStr(): string {
    return this.channelStr;
  }

  override getDeviceId(): string {
    return this._deviceId;
  }

  override login(): void {
    callApp('SDK_login');
  }

  override logout(): void {
    callApp('SDK_logout');
  }

  override exitGame(flag: string): void {
    callApp('SDK_exit', flag);
  }

  override requestPermissions(): void {
    const now = platform.now();
    const isDue = now - (Number(platform.storage.get('requestTime')) || 0) > PERMISSIONS_MS;
    if (isDue) platform.storage.set('requestTime', String(now));
    callApp('SDK_requestPermissions', String(isDue));
  }

  override pay({ orderID }: Order, row: Product): void {
    const isIngots = row.type === INGOTS;
    const product = {
      id: row.id,
      name: isIngots ? '元宝' : row.name,
      count: isIngots ? row.circlrReward : 1,
      desc: row.desc,
      productCode: platform.os === 'ios' ? row.productiosCode : row.productCode,
    };
    callApp('SDK_Pay', JSON.stringify({ ...product, orderID, cost: row.cost, ...roleRecord(''), ...this.paymentEnd() }));
  }

  override uprole(event: number): void {
    callApp('SDK_setRoleData', JSON.stringify(this.report(event)));
  }

  protected report(event: number): Record<string, unknown> {
    return { tagType: event, ...roleRecord(NO_GUILD), ...this.reportEnd() };
  }

  /** The last field of the payment record; it differs between apps, as that of the role report does. */
  protected paymentEnd(): object {
    return { registerTime: roleNow().registerTime };
  }
  protected reportEnd(): object {
    return this.paymentEnd();
  }

  override watchAD(id: number, params?: unknown): void {
    this._adID = id;
    this._adParams = videoClaim(id, params);
    callApp('SDK_watchAD', this._adParams);
  }
}

function roleRecord(noGuild: string) {
  const { serverId, serverName, id, name, level, vip, diamond, guild } = roleNow();
  return { serverId, serverName, roleId: id, roleName: name, roleLevel: level, vipLevel: vip, nowdiamond: diamond, partyName: guild.alliance_name ?? noGuild };
}

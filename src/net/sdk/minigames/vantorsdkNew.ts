// Vantor's mini game under its second title, with other pictures, through a script that takes signed orders and no reports.
import { platform } from '../../../engine';
import { features, systems } from '../../../foundation/ports';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product, Remote } from '../basesdk';
import { fenOf, roleNow } from '../role';
import { inVersionFolderNow, type SwitchFile } from '../switchfile';
import { sharingsdk } from './sharingsdk';

/**
 * The part of a login answer that identity() and pay() use later. All fields are typed as strings,
 * the timestamp included.
 */
type KitLogin = Record<'gamePackageId' | 'openId' | 'xyxOpenId' | 'timestamp' | 'sign', string>;
type Done<More = object> = (answer: { code: number; msg?: string } & More) => void;
/**
 * This kit reports success as 1, unlike the scripts in ostrel_sq and vantorsdk, where it is 0.
 * Code copied between the adapters must change its test.
 */
const SUCCESS = 1;

/** The global vantorKit. */
export interface VantorKit {
  init(done: Done, options: { debug?: 1 }): void;
  login(done: Done<{ data: KitLogin }>): void;
  pay(payment: Record<string, unknown>, done: Done): void;
  msgSecCheck(question: { scene: number; content: string }, done: Done): void;
  extraAction(action: 'rewardedVideoAd', video: { adUnitId: number }, done: Done): void;
}

/** Logs only a failure's code: the rest of an answer may hold a ticket. */
const logFailure =
  (what: string): Done =>
  ({ code }) =>
    code === SUCCESS || console.log(`${what} failed with code ${code}`);

/**
 * The kit is set up when the switch file is taken, not in init, and a successful login then fills
 * user for identity() and pay().
 */
export class vantorsdkNew extends sharingsdk {
  protected override readonly globalName = 'vantorsdkNew';
  protected readonly needs = ['wx', 'vantorKit'];
  protected override readonly remote: Remote = { file: inVersionFolderNow, takes: ['isOpenAD'], takesIfGiven: ['isAudit'], closesLog: true };
  /**
   * Empty until a login succeeds, hence Partial: each field may still be undefined.
   */
  private user: Partial<KitLogin> = {};

  /**
   * Read afresh on each use, so no reference to the global is kept from before the script has
   * loaded.
   */
  private get kit(): VantorKit {
    return platform.globals.vantorKit as VantorKit;
  }

  protected override takeSwitches(file: SwitchFile): void {
    super.takeSwitches(file);
    // A file without this switch leaves isChangeImg as it was; nothing in this method sets it back
    // to false.
    if (file.isChangeImg) {
      this.isChangeImg = true;
      features.bring(() => systems.changePrefabRoot());
    }
    // Comes after super.takeSwitches because the options depend on isAudit: debug is passed only
    // when that switch is on.
    this.kit.init(logFailure('init'), this.isAudit ? { debug: 1 } : {});
  }

  override login(): void {
    this.beginLogin();
    this.kit.login(answer => {
      // Returning here leaves user untouched and presents no ticket; only the code reaches the
      // log.
      if (answer.code !== SUCCESS) return logFailure('login')(answer);
      this.user = answer.data;
      this.presentTicket();
    });
  }

  protected identity(): LoginRecord {
    // The record's names don't match the kit's: the package id travels as aname, the signature as
    // session and the login's timestamp as channelId. Whoever reads the record has to use the same
    // mapping.
    const { gamePackageId, openId, sign, timestamp: timeStamp } = this.user;
    return { aname: gamePackageId, userId: openId, session: sign, channelId: timeStamp };
  }

  override pay(order: Order, row: Product): void {
    const role = roleNow();
    // Needs a completed login for the package and open ids. The timestamp and sign come from the
    // order, not from the login's fields of the same names. The order number goes in twice, plain
    // as gameOrderNo and URL-encoded as extension, so an id 'a/b' would be sent as 'a/b' and
    // 'a%2Fb'.
    const payment = {
      gamePackageId: this.user.gamePackageId,
      openId: String(this.user.openId),
      areaId: String(role.serverId),
      areaName: role.serverName,
      roleId: String(role.id),
      roleName: role.playerName,
      roleLevel: role.level,
      vipGrade: role.vip,
      productId: String(row.id),
      productName: row.name,
      productDesc: row.desc,
      amount: fenOf(row.cost),
      gameOrderNo: order.orderID,
      gameNotifyUrl: encodeURIComponent(order.pay_url ?? ''),
      extension: encodeURIComponent(order.orderID),
      timestamp: order.timestamp,
      sign: order.sign,
    };
    // A successful payment leaves no trace here, since logFailure stays silent on code 1.
    this.kit.pay(payment, logFailure('payment'));
  }

  override checkMsgBySdk(text: string, done: (pass: boolean) => void): void {
    this.kit.msgSecCheck({ scene: 2, content: text }, ({ code }) => done(code === SUCCESS));
  }

  override watchAD(id: number, params?: unknown): void {
    if (!this.offersVideos()) return;
    this.kit.extraAction('rewardedVideoAd', { adUnitId: id }, answer => {
      // The claim is sent as text. A string passes unchanged, { a: 1 } becomes '{"a":1}', and
      // missing params become '{}'.
      if (answer.code === SUCCESS) this.claimVideo(id, typeof params === 'string' ? params : JSON.stringify(params ?? {}));
      else logFailure('video')(answer);
    });
  }
}
serveChannels(vantorsdkNew, SDK_ENUM.Vantor_new);

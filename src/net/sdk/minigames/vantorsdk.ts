// Vantor's mini game, through the publisher's script.
import { platform } from '../../../engine';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product, Remote } from '../basesdk';
import { roleNow } from '../role';
import { inVersionFolder } from '../switchfile';
import { VANTOR_GAME_ID, vantorPayment, vantorReport } from '../vantorrecords';
import { sharingsdk } from './sharingsdk';

/** An instance of the global class VantorScript, made with the game's id. */
export interface VantorScript {
  login(device: { os: number }, done: (answer: { uname: string; uid: string }) => void, caller: object): void;
  transferCheck(device: { os: number }, done: () => void): void;
  pay(payment: ReturnType<typeof vantorPayment> & { os: number; zone_id: string }): void;
  roleinfo(report: object): void;
  /** Answers in JSON; its code is 0 when the text may be used. */
  msgSecCheck(text: string, done: (answer: string) => void, caller: object): void;
  rewardedAdsCheck(video: object): void;
  kefuService(): void;
}

/**
 * On ios this gives { os: 1 }, on every other system { os: 0 }. Each call returns a new object, so
 * a receiver can't change what the next one gets.
 */
const device = () => ({ os: platform.os === 'ios' ? 1 : 0 });

/**
 * Login fills username and userid, and later calls build on them: pay and uprole both pass userid,
 * so they belong after admit.
 */
export class vantorsdk extends sharingsdk {
  protected override readonly globalName = 'vantorsdk';
  protected readonly needs = ['wx', 'VantorScript'];
  protected override readonly remote: Remote = { file: inVersionFolder, takes: ['isOpenAD'], closesLog: true };
  private script!: VantorScript;
  private username = '';
  private userid = '';

  override init(): void {
    super.init();
    // init runs again when the login scene restarts. The ??= keeps the first script, so whatever
    // state it holds survives and no second instance is made.
    this.script ??= new (platform.globals.VantorScript as new (gameId: number) => VantorScript)(VANTOR_GAME_ID);
  }

  override login(): void {
    this.beginLogin();
    this.script.login(device(), answer => this.admit(answer), this);
  }

  /**
   * Both names are stored before presentTicket, since identity() reads them. transferCheck is
   * started on the way, but its callback does nothing and the login doesn't wait for it.
   */
  private admit({ uname, uid }: { uname: string; uid: string }): void {
    this.username = uname;
    this.userid = uid;
    this.script.transferCheck(device(), () => {});
    this.presentTicket();
  }

  protected identity(): LoginRecord {
    return { aname: this.username, userId: this.userid, session: '', channelId: '' };
  }

  override pay(order: Order, row: Product): void {
    // Later keys win in this literal: a field from vantorPayment would replace one of the same
    // name from device(), and zone_id at the end replaces both.
    this.script.pay({ ...device(), ...vantorPayment(this.userid, order, row), zone_id: '1' });
  }

  /**
   * Every event goes to the publisher and also refreshes the stored level. Cloud storage takes
   * strings, so level 37 is saved as '37'.
   */
  override uprole(event: number): void {
    this.script.roleinfo(vantorReport(this.userid, event));
    // for the ranking among friends
    this.wx.setUserCloudStorage({ KVDataList: [{ key: 'rolelv', value: String(roleNow().level) }] });
  }

  override checkMsgBySdk(text: string, done: (pass: boolean) => void): void {
    // The comparison is strict: '{"code":0}' passes, while '{"code":"0"}' or an answer without a
    // code refuses the text.
    this.script.msgSecCheck(text, answer => done(codeOf(answer) === 0), this);
  }

  /** Shows a rewarded video; the publisher settles the reward. */
  override watchAD(id: number, params?: unknown): void {
    const role = roleNow();
    if (this.offersVideos()) this.script.rewardedAdsCheck({ bonus_id: id, extendParam: params, server_id: role.serverId, role_id: role.id });
  }

  override KeFu(): void {
    this.script.kefuService();
  }
}
serveChannels(vantorsdk, SDK_ENUM.Vantor);

/**
 * Turns anything unreadable into undefined, so that checkMsgBySdk still calls done, with false,
 * instead of throwing inside the script's callback.
 */
function codeOf(answer: string): unknown {
  try {
    // The property access belongs inside the try too: the text 'null' parses without error, but
    // reading code from null throws.
    return JSON.parse(answer).code;
  } catch {
    return undefined;
  }
}

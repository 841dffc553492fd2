// Ostrel's mini game, through Dravin's script.
import { platform } from '../../../engine';
import { clientdb } from '../../../foundation/clientdb';
import { SDK_ENUM } from '../../../foundation/urlconfig';
import { serveChannels } from '../adapters';
import type { LoginRecord, Order, Product, Remote } from '../basesdk';
import { DRAVIN_LOGIN, type DravinLogin, dravinIdentity, dravinPayment } from '../dravinrecords';
import { publishersdk, videoClaim } from '../publishersdk';
import { roleNow } from '../role';
import { inVersionFolderNow } from '../switchfile';
import { miniGameApi, shareImage } from './minigameapi';

/** An instance of the global class DravinScript, made with the game's codes. After a login it also holds the login's fields. In all answers 0 means success. */
export interface DravinScript extends DravinLogin {
  /**
   * The answer brings only a code. The login's fields are left on the script object, so they can
   * be read only once this callback has reported 0.
   */
  login(done: (answer: { errorCode: number }) => void): void;
  pay(payment: ReturnType<typeof dravinPayment>, done: (answer: { errorCode: number }) => void): void;
  /**
   * The code is called errCode here and in aShare, but errorCode in login, pay and createVideoAd.
   * Reading the wrong one gives undefined, which is never equal to 0, so a success would pass for
   * a failure.
   */
  msgSecCheck(question: { content: string }, done: (answer: { errCode: number }) => void, caller: object): void;
  aShare(message: object, done: (answer: { errCode: number }) => void): void;
  createVideoAd(video: { adUnitId: string }, done: (answer: { errorCode: number }) => void): void;
}

/**
 * Extends publishersdk directly, so minigamesdk's update prompt, launch options and listeners play
 * no part in this adapter.
 */
export class ostrel_sq extends publishersdk {
  protected readonly needs = ['qq', 'DravinScript'];
  protected override readonly remote: Remote = { file: inVersionFolderNow, takes: ['isAudit', 'isNewAutoLogin', 'isOpenAD'] };
  protected override isSdkCheckMsg = true;
  /** The publisher's codes for this game. */
  private readonly _dravinGame = 'lamp';
  private readonly _dravinChannel = 'ostrel';
  /**
   * Has to stay below _dravinChannel: field initialisers run from top to bottom, and above it this
   * would read undefined.
   */
  private readonly _dravinSubChannel = this._dravinChannel;
  /**
   * Assigned in init, which must therefore run before login, pay, share or any other method that
   * uses the script.
   */
  private _dravinClientMainObject!: DravinScript;
  private _sdkLoginData: DravinLogin = {};

  /**
   * Each call makes a fresh script that knows only the game's codes. Its user fields are there
   * again only after another successful login.
   */
  override init(): void {
    const codes = { dravinGame: this._dravinGame, dravinChannel: this._dravinChannel, dravinSubChannel: this._dravinSubChannel };
    this._dravinClientMainObject = new (platform.globals.DravinScript as new (codes: DravinLogin) => DravinScript)(codes);
    miniGameApi('qq').showShareMenu({ showShareItems: ['qq', 'qzone'] });
  }

  /**
   * Returns the same switch as getNeedXYEveryTime, one of the names listed in remote, so the two
   * answers agree.
   */
  override getNeedXy(): boolean {
    return this.isAudit;
  }

  override getNeedXYEveryTime(): boolean {
    return this.isAudit;
  }

  override login(): void {
    this.beginLogin();
    const script = this._dravinClientMainObject;
    script.login(({ errorCode }) => {
      // A failed login ends here: no ticket is presented, and _sdkLoginData keeps what it held
      // before.
      if (errorCode !== 0) return console.log(`login failed with code ${errorCode}`);
      // Copies the names in DRAVIN_LOGIN off the script, for example dravinUserId from
      // script.dravinUserId; a field the script lacks becomes undefined. This comes before
      // presentTicket because identity() reads the copy, not the script.
      this._sdkLoginData = Object.fromEntries(DRAVIN_LOGIN.map(field => [field, script[field]]));
      this.presentTicket();
    });
  }

  protected identity(): LoginRecord {
    return dravinIdentity(this._sdkLoginData);
  }

  override exitGame(): void {
    miniGameApi('qq').exitMiniProgram();
  }

  override pay(order: Order, row: Product): void {
    // Takes the Dravin fields from the script itself, so a login must have succeeded first. The
    // channel is the key under which dravinPayment looks up the signature in order.sdkData.
    const payment = dravinPayment(this._dravinClientMainObject, roleNow().playerName, this.channel, order, row);
    // The outcome is only logged; nothing is handed to the player here, whatever the code.
    this._dravinClientMainObject.pay(payment, ({ errorCode }) => console.log(`payment ended with code ${errorCode}`));
  }

  override checkMsgBySdk(text: string, done: (pass: boolean) => void): void {
    this._dravinClientMainObject.msgSecCheck({ content: text }, ({ errCode }) => done(errCode === 0), this);
  }

  /**
   * The script reports the result itself, so a share counts on code 0 and not by the time spent
   * away, as in sharingsdk.
   */
  override share(): void {
    this._dravinClientMainObject.aShare(
      { title: '', imageUrl: shareImage(), query: '', shareAppType: '' },
      ({ errCode }) => errCode === 0 && this.onShareCallback(),
    );
  }

  override watchAD(id: number, params?: unknown): void {
    if (!this.offersVideos()) return;
    // The game's advert id isn't the platform's: the advert table translates it into ostreladid.
    // Without a row or an id in it, the player gets a message and no video is requested.
    const adUnitId = clientdb.instance.getAdCfgbyId(id)?.ostreladid;
    if (adUnitId) this._dravinClientMainObject.createVideoAd({ adUnitId }, ({ errorCode }) => errorCode === 0 && this.claimVideo(id, videoClaim(id, params)));
    else this.say('noSuchVideo');
  }
}
serveChannels(ostrel_sq, SDK_ENUM.Ostrel_SQ);

// Base of the publishers' adapters: the platform owns the accounts, and its host must be present.
import { platform } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { GAME_EVT_DEF } from '../../rules/constants';
import { Server } from '../csdefmanager';
import { httpproxy } from '../httpproxy';
import { basesdk, type LoginRecord } from './basesdk';

export abstract class publishersdk extends basesdk {
  /** The name of the global under which the host finds this adapter. */
  protected readonly globalName?: string;
  /** Globals without which the adapter can do nothing. */
  protected abstract readonly needs: readonly string[];

  /** The identity of the player whom the platform has logged in. */
  protected abstract identity(): LoginRecord;

  override hasHost(): boolean {
    return this.needs.every(name => platform.globals[name]);
  }

  override takesMoney(): boolean {
    return true;
  }

  override init(): void {
    if (this.globalName) platform.globals[this.globalName] = this;
  }

  override getLoginData(): LoginRecord {
    return { ...this.identity(), channel: this.channel, idfa: null, idfv: null };
  }

  /** Stores no session: the platform vouches for the player at every start. */
  override loggedIn(): void {}

  /** Called when the platform's login begins: requests the server list meanwhile. */
  protected beginLogin(): void {
    httpproxy.instance.evtRequest(GAME_EVT_DEF.SDK_LOGIN);
    httpproxy.instance.loginEnterFunc();
  }

  /** Called when the platform has answered: sends its ticket to the login server. */
  protected presentTicket(): void {
    httpproxy.instance.evtRequest(GAME_EVT_DEF.SDK_LOGIN_SUCCESS);
    httpproxy.instance.loginLoginServer();
  }

  /** Whether videos are switched on; tells the player when not. */
  protected offersVideos(): boolean {
    if (!this.isOpenAD) this.say('publisherNotOpenYet');
    return this.isOpenAD;
  }

  /** Claims the reward of a video that was watched to its end. */
  protected claimVideo(id: number, claim: string): void {
    Server.AdReward.useAdRewardById(id, claim);
  }

  protected say(words: TextName): void {
    tipsmanager.instance.flyMsg(text(words));
  }
}

/** What the server is told of a watched video. */
export const videoClaim = (id: number, params: unknown): string => JSON.stringify({ AdID: id, params, param2: 1 });

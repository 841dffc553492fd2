// The adapter for a plain browser, against the server that the page came from. A first visit gets a guest account and can play at once.
import { platform } from '../../engine';
import { SDK_ENUM } from '../../foundation/urlconfig';
import { pick } from '../../rules/chance';
import { GUEST, isGuest, logindata, type myserdata } from '../logindata';
import { serveChannels } from './adapters';
import { basesdk } from './basesdk';

export class websdk extends basesdk {
  /** The agreement counts as ticked: the player runs the server himself. */
  override getIsXyTicked(): boolean {
    return true;
  }

  override initSDK(): void {
    if (!logindata.instance.myData) this.beforeLogin();
  }

  override takesGuests(): boolean {
    return true;
  }

  override login(force?: boolean): void {
    const login = logindata.instance;
    // another tab may have made a guest since this one looked
    if (!login.shownid) login.initNowId();
    if (!login.shownid) {
      login.updateNowId(guestName());
      login.updateId(login.nowid);
    }
    super.login(force);
  }

  /** Of two tabs that make their guests at the same moment, only one's name has stayed in the list. */
  override loggedIn(account: myserdata): void {
    super.loggedIn(account);
    const { nowid, nowidarr } = logindata.instance;
    if (isGuest(nowid) && !nowidarr.includes(nowid)) logindata.instance.updateId(nowid);
  }

  override openURL(url: string): void {
    platform.openURL(url);
  }
}
serveChannels(websdk, SDK_ENUM.NONE);

const LETTERS = 'abcdefghjkmnpqrstuvwxyz23456789';
/** A random guest name, long enough that nobody hits on another's by chance. */
const guestName = () => `${GUEST}${Array.from({ length: 10 }, () => pick([...LETTERS], platform.random)).join('')}`;

// The game in a browser, against the server that its page came from. Whoever opens it for the first time gets an account of his own and can play at once.
import { platform } from '../../engine';
import { SDK_ENUM } from '../../foundation/urlconfig';
import { pick } from '../../rules/chance';
import { GUEST, logindata } from '../logindata';
import { serveChannels } from './adapters';
import { basesdk } from './basesdk';

export class websdk extends basesdk {
  /** The server is the player's own: nothing is asked of him before he may play. */
  override getIsXyTicked(): boolean {
    return true;
  }

  override initSDK(): void {
    const login = logindata.instance;
    if (login.myData) return;
    if (!login.nowid) {
      login.updateNowId(guestName());
      login.updateId(login.nowid);
    }
    this.beforeLogin();
  }

  /** A page can't close itself, but it can begin anew. */
  override exitGame(): void {
    platform.restart();
  }

  override openURL(url: string): void {
    platform.openURL(url);
  }
}
serveChannels(websdk, SDK_ENUM.NONE);

const LETTERS = 'abcdefghjkmnpqrstuvwxyz23456789';
/** Long enough that nobody comes upon another's by chance. */
const guestName = () => `${GUEST}${Array.from({ length: 10 }, () => pick([...LETTERS], platform.random)).join('')}`;

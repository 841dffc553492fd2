// Tells the player what went wrong on the way into the game, with one button that leads on.
import { type TextName, text } from '../foundation/clientdb';
import { tipsmanager } from '../foundation/tipsmanager';
import type { Reply } from './httpproxy';
import { loginsteps } from './loginsteps';

export class loginerrors {
  static readonly instance = new loginerrors();
  /** The retries of requests that got no answer; they run when the player taps the button of the one pop-up that stands for all. */
  private readonly unanswered: (() => void)[] = [];

  /** Forgets the requests of the last login scene when a new one starts. */
  reset(): void {
    this.unanswered.length = 0;
  }

  /** Shows the error text with this name, and offers another try. */
  showFailure(words: TextName, again: () => void): void {
    this.showError({ code: '', message: text(words), data: null }, again);
  }

  /** Shows an error whose one button runs callFunc. Without a reply it is a network error, shown once for all requests that failed. */
  showError(resp: Reply | null, callFunc: () => void): void {
    // in the game a login request that fails late concerns nobody
    if (loginsteps.instance.isInside) return;
    tipsmanager.instance.hideLoadingTip();
    if (!resp && this.unanswered.push(callFunc) > 1) return;
    const again = () => {
      for (const ask of this.unanswered.splice(0)) ask();
    };
    tipsmanager.instance.showTip('prefab/login/loginerrortip', { resp, callFunc: resp ? callFunc : again });
  }
}

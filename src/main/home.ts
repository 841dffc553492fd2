// Decides when the game may speak to the player unasked: never over what he has open, and only at home, on the idle screen, unless it belongs to the screen where he is. Until then it waits, each thing for the one before.
import { basemanager, single } from '../foundation/basemanager';
import { guide, server } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import { popups } from './ports';
import { systemmanager } from './system/systemmanager';

const screen = () => scenemanager.instance.getCurViewData()?.sysData.sysID ?? 0;

export class home extends basemanager {
  static get instance(): home {
    return single(home);
  }

  private readonly waiting = new Set<() => void>();
  private readonly invitations = new Set<() => void>();
  /** What waits on the view that is named with it. */
  private readonly here = new Map<() => void, object | null>();

  /** Runs this once the player is home. A function that waits already is not added again. */
  tell(show: () => void): void {
    this.waiting.add(show);
  }
  /** The same for what leads the player away again, like a lesson: all that he can be told at home comes first. */
  invite(lead: () => void): void {
    this.invitations.add(lead);
  }
  /** Takes back an invitation that has become pointless before the player came home. */
  uninvite(lead: () => void): void {
    this.invitations.delete(lead);
  }
  /** For an answer that the player has asked for, but that may come late: at once, unless he fights or plays by now. */
  answer(show: () => void): void {
    if (systemmanager.instance.isBusy(screen())) this.tell(show);
    else show();
  }
  /** For what comes up by itself on the screen where the player is: as soon as nothing lies open there. If he leaves before, that screen sees to it when he is back. */
  tellHere(show: () => void): void {
    this.here.set(show, scenemanager.instance.getCurViewData());
  }

  /** The main scene calls this in every frame. */
  look(): void {
    const [held] = this.here;
    const queue = this.waiting.size ? this.waiting : this.invitations;
    const [show] = queue;
    if (!(held || show) || popups.isOpen() || scenemanager.instance.isOpening) return;
    if (held) {
      const [tell, view] = held;
      this.here.delete(tell);
      if (view === scenemanager.instance.getCurViewData()) tell();
      return;
    }
    if (screen() !== S.ONHOOK || !guide.isFinished() || server.isAnswering()) return;
    queue.delete(show);
    show();
  }
}

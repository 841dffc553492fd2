// Decides when the game may speak to the player unasked: only at home, that is on the idle screen with nothing open. Until then it waits, each thing for the one before.
import { basemanager, single } from '../foundation/basemanager';
import { guide, server } from '../foundation/ports';
import { scenemanager } from '../foundation/scenemanager';
import { tipsmanager } from '../foundation/tipsmanager';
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

  /** The main scene calls this in every frame. */
  look(): void {
    const queue = this.waiting.size ? this.waiting : this.invitations;
    const [show] = queue;
    if (!show || screen() !== S.ONHOOK || popups.isOpen() || tipsmanager.instance.isOpening || !guide.isFinished() || server.isAnswering()) return;
    queue.delete(show);
    show();
  }
}

import type { Node } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { UI_EVT } from '../../foundation/eventdef';
import { passingtip } from '../../foundation/passingtip';
import type { tipdata } from '../../foundation/tipsmanager';
import { gathermanager } from './gathermanager';

/** Pauses the run while a pop-up of the rest of the game lies over it, such as the chat or a question. The run's own pop-ups see to that themselves. */
export class interruptions extends basecomponent {
  /** The open pop-ups, the run's own too: the run doesn't resume below any of them. */
  private readonly open = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    this.addEvt(UI_EVT.ADD_TIP, this.onTip);
  }

  private onTip({ rootNode, rootPrefabPath }: tipdata): void {
    if (rootNode.get(passingtip)) return;
    const run = gathermanager.instance;
    const isForeign = !rootPrefabPath.includes('/minigame/');
    if (isForeign) run.pause = true;
    this.open.add(rootNode);
    rootNode.on('destroy', () => {
      this.open.delete(rootNode);
      if (isForeign && !this.open.size && this.isValid) run.pause = false;
    });
  }
}

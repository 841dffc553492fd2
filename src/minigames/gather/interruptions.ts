import type { Node } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { UI_EVT } from '../../foundation/eventdef';
import { passingtip } from '../../foundation/passingtip';
import type { tipdata } from '../../foundation/tipsmanager';
import { gathermanager } from './gathermanager';

/** Pauses the run while a pop-up of the rest of the game lies over it, such as the chat or a question about the connection. The run's own see to that themselves. */
export class interruptions extends basecomponent {
  private readonly open = new Set<Node>();

  override onLoad(): void {
    super.onLoad();
    this.addEvt(UI_EVT.ADD_TIP, this.onTip);
  }

  private onTip({ rootNode, rootPrefabPath }: tipdata): void {
    const run = gathermanager.instance;
    const isPausedByOthers = run.pause && !this.open.size;
    if (isPausedByOthers || rootNode.get(passingtip) || rootPrefabPath.includes('/minigame/')) return;
    run.pause = true;
    this.open.add(rootNode);
    rootNode.on('destroy', () => {
      this.open.delete(rootNode);
      if (!this.open.size && this.isValid) run.pause = false;
    });
  }
}

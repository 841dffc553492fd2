import type { Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { NET_EVT } from '../../../foundation/eventdef';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { endAtList } from '../../../widgets/popups/fittolist';
import { guildmanager } from '../guildmanager';

/** A page of the hall. It asks the server whenever it is shown, and again when something happens in the guild meanwhile. */
export abstract class hallpage extends basecomponent {
  rows!: Part<hvlistview>;

  /** What lies behind the pages: the one that is shown ends it at its last row. */
  grounds: readonly Node[] = [];

  override start(): void {
    super.start();
    this.keepDrawn(() => {
      this.updatePage();
      endAtList(this.rows, ...this.grounds);
    });
  }
  override onEnable(): void {
    super.onEnable();
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.askAnew);
    this.askAnew();
    this.redraw();
  }
  override onDisable(): void {
    super.onDisable();
    this.removeEvt(NET_EVT.ALLIANCE_INFO);
  }

  protected askAnew(): void {
    this.keepAsked(() => guildmanager.instance.isMember() && this.ask());
  }
  protected abstract ask(): void;
  protected abstract updatePage(): void;
}

import { basecomponent } from '../../../foundation/basecomponent';
import { NET_EVT } from '../../../foundation/eventdef';
import { guildmanager } from '../guildmanager';

/** A page of the hall. It asks the server whenever it is shown, and again when something happens in the guild meanwhile. */
export abstract class hallpage extends basecomponent {
  override onEnable(): void {
    super.onEnable();
    this.addEvt(NET_EVT.ALLIANCE_INFO, this.refresh);
    this.refresh();
  }
  override onDisable(): void {
    super.onDisable();
    this.removeEvt(NET_EVT.ALLIANCE_INFO);
  }

  protected refresh(): void {
    if (guildmanager.instance.isMember()) this.ask();
  }
  protected abstract ask(): void;
}

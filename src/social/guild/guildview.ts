import { baseview } from '../../foundation/baseview';
import { NET_EVT, UI_EVT } from '../../foundation/eventdef';
import { emit } from '../../foundation/eventmanager';
import { scenemanager } from '../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { guildmanager } from './guildmanager';

/** Base of the screens for members. A player who leaves or loses his guild there is sent to the list of guilds. */
export abstract class guildview extends baseview {
  private wasMember = true;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_INFO, () => {
      const isMember = guildmanager.instance.isMember();
      if (isMember) this.onGuildChanged();
      else if (this.wasMember) {
        emit(UI_EVT.CLEAR_TIP);
        scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.GUILD_APPLY);
      }
      this.wasMember = isMember;
    });
  }

  protected onGuildChanged(): void {}
}

import type { Button, EditBox, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { tellAsked } from './approaches';
import { friendmanager } from './friendmanager';

const ABOUT = [111005, 111006];
const NOT = { NO_NAME: 111009, FULL: 111010, ONESELF: 111011, FRIEND: 111012, BLOCKED: 204278 };

/** Why somebody of this name can't be asked, as a text id. */
function objection(name: string): number | undefined {
  const manager = friendmanager.instance;
  if (!name) return NOT.NO_NAME;
  if (manager.getFriendNum() >= manager.getMaxFriendNum()) return NOT.FULL;
  if (name === player.getRoleName()) return NOT.ONESELF;
  if (manager.isFriendByName(name)) return NOT.FRIEND;
  return manager.isPlayerInBlacklistByName(name).isinBlack ? NOT.BLOCKED : undefined;
}

/** Asks somebody for friendship by his name. */
export class friendadd extends basetip {
  btn_close!: Part<Button>;
  text_about!: Part<Label>;
  edit_name!: Part<EditBox>;
  btn_add!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.text_about.text = ABOUT.map(id => text(id)).join('');
    this.btn_add.onClick(this.add, this);
  }

  private add(): void {
    const name = this.edit_name.text.trim();
    const why = objection(name);
    if (why) {
      tipsmanager.instance.refuse(text(why, name));
      return;
    }
    this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX, () => {
      tellAsked(name);
      this.hide();
    });
    askServer(this.btn_add, () => Server.Friend.askForFriendEx(name));
  }
}

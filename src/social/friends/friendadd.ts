/*
 * Lets the player ask for friendship by typing a name. A click on btn_add trims the name and runs
 * it through objection; a reason found there is shown and nothing is sent. Otherwise the request
 * goes out under askServer while a listener waits for the reply event, then announces the result
 * and closes the popup.
 */
import type { Button, EditBox, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { type TextName, text } from '../../foundation/clientdb';
import { NET_EVT } from '../../foundation/eventdef';
import { player } from '../../foundation/ports';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer } from '../../net/waiting';
import { tellAsked } from './approaches';
import { friendmanager } from './friendmanager';

const ABOUT = ['areWeGetting', 'newCompany'] as const;

/** Why somebody of this name can't be asked. */
function objection(name: string): TextName | undefined {
  // The first reason that applies wins: with a full list, even the player's own name gives
  // friendListFull.
  const manager = friendmanager.instance;
  if (!name) return 'enterFriendNameFirst';
  if (manager.getFriendNum() >= manager.getMaxFriendNum()) return 'friendListFull';
  if (name === player.getRoleName()) return 'ownFriendAlready';
  if (manager.isFriendByName(name)) return 'isYourFriendAlready';
  return manager.isPlayerInBlacklistByName(name).isinBlack ? 'playerIsBlacklisted' : undefined;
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
    this.text_about.text = ABOUT.map(name => text(name)).join('');
    this.btn_add.onClick(this.add, this);
  }

  private add(): void {
    const name = this.edit_name.text.trim();
    const why = objection(name);
    if (why) {
      tipsmanager.instance.refuse(text(why, name));
      return;
    }
    // Counted before the request to judge the reply by: 12 friends now and 13 at the reply means
    // that he agreed at once, still 12 that he was merely asked.
    const before = friendmanager.instance.getFriendNum();
    this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX, () => {
      tellAsked(name, friendmanager.instance.getFriendNum() > before);
      this.hide();
    });
    // The last function doesn't look at how the wait ended, so the listener is removed after a
    // failed try too.
    askServer(
      this.btn_add,
      () => Server.Friend.askForFriendEx(name),
      () => this.removeEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND_EX),
    );
  }
}

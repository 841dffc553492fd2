/*
 * Shows one person and carries out what the player does with him. receive stores the person in
 * who, which the buttons wired in onLoad read when clicked, so it has to run before a click.
 * Befriending, blocking and unfriending end by emitting a FRIEND_MSG event and hiding the popup.
 * Viewing the line-up and sparring first fetch the person's details through withDetail.
 */
import type { RoleDetail } from '../../../content/protocol/Player';
import { battlemanager } from '../../battle/battlemanager';
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { text } from '../../foundation/clientdb';
import { FRIEND_MSG, keyed, NET_EVT } from '../../foundation/eventdef';
import { type EventName, emit } from '../../foundation/eventmanager';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askServer, waitsForServer } from '../../net/waiting';
import { G_BATTLE_TYPE_TAB } from '../../rules/battle';
import type { c_faceicon } from '../../widgets/icons/c_faceicon';
import { powerLine } from '../../widgets/ranks/rivalrow';
import { showPresence } from '../presence';
import { askForFriend, block, confirm } from './approaches';
import { friendmanager, type ListedPerson } from './friendmanager';

/** One person of the lists, and all that can be done with him. */
export class friendinfo extends basetip {
  btn_close!: Part<Button>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  text_power!: Part<Label>;
  text_online!: Part<Label>;
  btn_add!: Part<Button>;
  btn_delete!: Part<Button>;
  btn_block!: Part<Button>;
  btn_lineup!: Part<Button>;
  btn_fight!: Part<Button>;

  private who!: ListedPerson;

  override onLoad(): void {
    super.onLoad();
    // Makes the closing step for an action: the event goes out first, then the popup hides.
    const finish = (event: EventName) => () => {
      emit(event);
      this.hide();
    };
    this.closeWith(this.btn_close);
    this.btn_add.onClick(() => askForFriend(this, this.who, finish(FRIEND_MSG.ADD_FRIEND)));
    this.btn_delete.onClick(() => confirm(text('askUnfriend', this.who.name), () => Server.Friend.delFriend(this.who.ID)));
    this.btn_block.onClick(() => block(this, this.who, finish(FRIEND_MSG.ADD_BLACKLIST)));
    this.btn_lineup.onClick(() => this.withDetail(detail => tipsmanager.instance.showOpponentInfo(detail)));
    this.btn_fight.onClick(() => this.withDetail(detail => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattlePlayer, detail)));
    // Unfriending has no callback of its own: the confirmed click merely sends, and the reply's
    // event closes the popup.
    this.addEvt(NET_EVT.FRIEND_DEL_FRIEND, finish(FRIEND_MSG.DEL_FRIEND));
  }

  override receive(who: ListedPerson): void {
    this.who = who;
    this.head.setData(who.face, false, who.ID, undefined, who.frame);
    this.head.setIconTouchEnabled(false);
    this.text_name.text = who.name;
    this.text_power.text = powerLine(who.power);
    showPresence(this.text_online, who.interval);
    this.keepDrawn(this.showButtons);
  }

  private showButtons(): void {
    const isFriend = friendmanager.instance.isFriend(this.who.ID);
    this.btn_add.node.active = !isFriend;
    this.btn_delete.node.active = isFriend;
  }

  private withDetail(use: (detail: RoleDetail) => void): void {
    // While a request of this popup is under way, a further click is dropped, so two actions can't
    // wait on the same reply.
    if (waitsForServer(this)) return;
    // The event is keyed by the person's id, so details asked for about somebody else don't end up
    // here.
    const answered = keyed(NET_EVT.PLAYER_QUERY_ROLE_DETAILINFO, this.who.ID);
    this.addEvt(answered, ({ data }: { data: RoleDetail }) => use(data));
    // The listener goes when the wait ends; if it stayed, the next reply about this person would
    // run the earlier action as well.
    askServer(
      this,
      () => Server.Player.queryRoleDetailInfo(this.who.ID),
      () => this.removeEvt(answered),
    );
  }
}

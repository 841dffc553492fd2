/*
 * Drives one row for a person, with buttons that depend on the page it is shown on. onLoad wires
 * the clicks once, and they read this.who when clicked, so setData can put another person in the
 * same row. Gifts and answers to requests wait under a key made from the person's id, not under
 * the row. The limits on gifts are checked with friendmanager at the click.
 */
import type { Button, Node, Part } from '../../engine';
import { type TextName, text } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { Server } from '../../net/csdefmanager';
import { askForGoods } from '../../net/reports';
import { askServer } from '../../net/waiting';
import { confirm } from './approaches';
import { friendmanager, type ListedPerson } from './friendmanager';
import { personrow } from './personrow';

export const PAGE = { friend: 0, askfriend: 1, blackList: 2 } as const;

/** A friend, somebody who asks to be one, or somebody who is blocked; each with his buttons. */
export class friendcell1 extends personrow {
  node_gifts!: Part<Node>;
  btn_send!: Part<Button>;
  btn_claim!: Part<Button>;
  node_request!: Part<Node>;
  btn_refuse!: Part<Button>;
  btn_agree!: Part<Button>;
  btn_unblock!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    const { Friend } = Server;
    const holder = () => `friend ${this.who.ID}`;
    const send = (request: (id: number) => void) => askServer(holder(), () => request(this.who.ID));
    const refuse = (why: TextName) => tipsmanager.instance.refuse(text(why));
    this.head.enableIconClick(() => tipsmanager.instance.showPlayerInfo(this.who));
    this.btn_send.onClick(() => (friendmanager.instance.maySend() ? send(id => Friend.sendMP(id)) : refuse('noGiftsLeftToSend')));
    this.btn_claim.onClick(() =>
      friendmanager.instance.mayClaim() ? askForGoods(holder(), () => Friend.recvMP([this.who.ID])) : refuse('noGiftsLeftToClaim'),
    );
    this.btn_agree.onClick(() => send(id => Friend.agreeAskFor(id)));
    this.btn_refuse.onClick(() => send(id => Friend.refuseAskFor(id)));
    this.btn_unblock.onClick(() => {
      // Taken now, since the row may show somebody else by the time the question is answered.
      const { ID, name } = this.who;
      confirm(text('askUnblock', ` ${name} `), () => Friend.delBlacklist(ID));
    });
  }

  setData(who: ListedPerson, page: number): void {
    this.showPerson(who);
    this.node_gifts.active = page === PAGE.friend;
    this.node_request.active = page === PAGE.askfriend;
    this.btn_unblock.node.active = page === PAGE.blackList;
    // The limit on gifts sent doesn't disable the button: a click then tells why no gift can go
    // out.
    this.btn_send.interactable = friendmanager.instance.mayHaveGift(who.ID);
    // includes compares objects, so who must be the very one from friendmanager's friend list; a
    // copy with the same ID would leave the button off.
    this.btn_claim.interactable = friendmanager.instance.getRecvMpList().includes(who);
  }
}

/*
 * Draws one member and offers what the player's office allows. setData stores the member and the
 * toggle callback, then sets the texts, the buttons and the height of the row; the click handlers,
 * set once in onLoad, read those fields when clicked. Requests go out after a question has been
 * answered with yes, and the row doesn't change its member itself: new data comes in through
 * setData. Whether the bar of actions is open is remembered by the list, not here.
 */
import type { GuildMember } from '../../../../content/protocol/Alliance';
import { type Button, Label, type Node, type Part, type Sprite } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basecomponent } from '../../../foundation/basecomponent';
import { type TextName, text } from '../../../foundation/clientdb';
import { player, server } from '../../../foundation/ports';
import { tipsmanager } from '../../../foundation/tipsmanager';
import { Server } from '../../../net/csdefmanager';
import { awayDays, IMPEACHMENT_PRICE, MOST_TO_DISBAND, mayKick, OFFICE } from '../../../rules/guilds';
import { DAY } from '../../../rules/time';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { showPresence } from '../../presence';
import { guildmanager } from '../guildmanager';
import { confirm, confirmPayment } from '../questions';
import { officeText } from '../words';

const { MEMBER, DEPUTY, LEADER } = OFFICE;

const refuse = (why: TextName) => tipsmanager.instance.refuse(text(why));

/** A member, and what the player's office lets him do about him. */
export class guildmembercell extends basecomponent {
  ground!: Part<Sprite>;
  node_person!: Part<Node>;
  head!: Part<c_faceicon>;
  text_name!: Part<Label>;
  img_office!: Part<Sprite>;
  text_power!: Part<Label>;
  text_given!: Part<Label>;
  text_online!: Part<Label>;
  btn_appoint!: Part<Button>;
  btn_impeach!: Part<Button>;
  btn_quit!: Part<Button>;
  node_actions!: Part<Node>;
  btn_promote!: Part<Button>;
  btn_demote!: Part<Button>;
  btn_transfer!: Part<Button>;
  btn_kick!: Part<Button>;

  /**
   * Unset until the first setData; the handlers and awayFor rely on it.
   */
  private member!: GuildMember;
  private toggle = (): void => {};

  override onLoad(): void {
    super.onLoad();
    const { Alliance } = Server;
    // Wrapped in a function so that the current toggle is looked up at the click. Passing
    // this.toggle itself would fix the empty default for good.
    this.btn_appoint.onClick(() => this.toggle());
    // An office can be given to a plain member; for anybody else the player is told why not and
    // nothing is sent.
    this.btn_promote.onClick(() => (this.member.rank === MEMBER ? this.ask('askMakeDeputy', id => Alliance.promote(id, DEPUTY)) : refuse('cannotGiveOffice')));
    // There is no separate request for demotion: it is promote with MEMBER as the new rank.
    this.btn_demote.onClick(() => (this.member.rank === MEMBER ? refuse('noOfficeToLose') : this.ask('askDemoteDeputy', id => Alliance.promote(id, MEMBER))));
    this.btn_transfer.onClick(() => this.ask('askHandOverLead', id => Alliance.transfer(id)));
    this.btn_kick.onClick(() => this.ask('askKickMember', id => Alliance.kick(id)));
    this.btn_quit.onClick(this.quit, this);
    this.btn_impeach.onClick(this.impeach, this);
  }

  /** isOpen: with the bar of actions below; toggle asks the list to open or close it. */
  setData(member: GuildMember, isOpen: boolean, toggle: () => void): void {
    // Must come before showPerson, which reads awayFor and through it the stored member.
    this.member = member;
    this.toggle = toggle;
    const office = guildmanager.instance.getOffice();
    const isOwn = member.roleID === player.getRoleID();
    this.showPerson(member);
    this.btn_quit.node.active = isOwn;
    // The player's own office picks the wording, matching the branch that quit takes: a leader
    // disbands, others leave.
    this.btn_quit.text = text(office === LEADER ? 'disbandGuild' : 'leaveGuild');
    // Offered on the leader's row to everyone but the leader. Whether he has been away long enough
    // is checked at the click, in impeach.
    this.btn_impeach.node.active = member.rank === LEADER && !isOwn;
    // This button opens the bar, so the right to kick is what gives access to the other actions
    // too.
    this.btn_appoint.node.active = mayKick(office, member.rank);
    // btn_kick is left out on purpose of the rule: it shows whenever the bar does, so a player who
    // may kick but doesn't lead finds it there alone.
    for (const { node } of [this.btn_promote, this.btn_demote, this.btn_transfer]) node.active = office === LEADER;
    // The list may still hold this row as open after the player has lost his right to act on it;
    // then the bar stays closed. The line relies on btn_appoint having been set above.
    this.showActions(isOpen && this.btn_appoint.node.active);
  }

  private showPerson({ roleID, name, rank, face, frame, power, charge }: GuildMember): void {
    const { text_name, img_office } = this;
    this.head.setData(face, false, roleID, undefined, frame);
    text_name.text = name;
    img_office.node.active = rank !== MEMBER;
    img_office.node.getInChildren(Label)!.text = officeText(rank);
    // Puts the office plate 8 behind the end of the name. The name is anchored at its left edge,
    // so with a text 100 wide and a plate 96 wide the plate's middle lies 100 + 8 + 48 = 156 from
    // that edge. A name longer than its box counts as the box's width, so the plate goes no
    // further right. The name has to be set before it is measured.
    img_office.node.x = text_name.node.x + Math.min(text_name.textWidth, text_name.node.width) + 8 + img_office.node.width / 2;
    this.text_power.text = text('powerOf', intToString(power));
    this.text_given.text = text('memberContribution') + intToString(charge);
    showPresence(this.text_online, this.awayFor);
  }

  /**
   * Sets the height of the row: 128 + 76 = 204 with the bar open, 128 without it.
   */
  private showActions(isOpen: boolean): void {
    const below = isOpen ? this.node_actions.height : 0;
    this.node_actions.active = isOpen;
    this.node.height = this.ground.node.height = this.node_person.height + below;
    // The row grows about its middle, so the person's part is raised by half of the added height,
    // 38 when open, to stay at the top.
    this.node_person.y = below / 2;
  }

  /**
   * Time since the member's last heartbeat by the server's clock, in the unit of DAY.
   */
  private get awayFor(): number {
    return server.getNowServerTime() - this.member.heartbeat;
  }

  /** Asks for confirmation. The member is read first, since the row may show somebody else by the time that the player answers. */
  private ask(question: TextName, send: (roleID: number) => void): void {
    const { name, roleID } = this.member;
    confirm(text(question, name), () => send(roleID));
  }

  /**
   * Shown on the player's own row, so member.rank is his own rank here. A leader of more than
   * MOST_TO_DISBAND members is refused before any question; exactly that many still passes. An
   * unknown member_num counts as 0 and so leads to the question about disbanding.
   */
  private quit(): void {
    if (this.member.rank !== LEADER) this.ask('askLeaveGuild', () => Server.Alliance.leave());
    else if ((guildmanager.instance.getBaseInfo().member_num ?? 0) > MOST_TO_DISBAND) refuse('handOverBeforeLeaving');
    else this.ask('askDisbandGuild', () => Server.Alliance.disband());
  }

  private impeach(): void {
    const office = guildmanager.instance.getOffice();
    // How long the leader must have been away depends on the player's office. Too short an absence
    // brings up a message with the rule for that office; an absence of exactly the limit is enough
    // and leads to the question about the price.
    if (this.awayFor < DAY * awayDays(office)) tipsmanager.instance.flyMsg(text(office === DEPUTY ? 'deputiesMayImpeach' : 'membersMayImpeach'));
    else confirmPayment(text('askImpeachLeader', this.member.name, IMPEACHMENT_PRICE), IMPEACHMENT_PRICE, () => Server.Alliance.impeachment());
  }
}

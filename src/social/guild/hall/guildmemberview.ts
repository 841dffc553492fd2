/*
 * Keeps the guild's members in display order and remembers which row is open. ALLIANCE_MEMBERS
 * replaces the whole list, and updatePage draws it, telling each cell whether it is the open one.
 * A click in a cell comes back to toggle, which changes openID and redraws. Since the open row is
 * known by role id and not by position, it stays open when a new list moves it.
 */
import type { GuildMember } from '../../../../content/protocol/Alliance';
import type { Reply } from '../../../../content/schema';
import { NET_EVT } from '../../../foundation/eventdef';
import { player } from '../../../foundation/ports';
import { Server } from '../../../net/csdefmanager';
import { guildmembercell } from './guildmembercell';
import { hallpage } from './hallpage';

/** The members, by their office; among equals the player comes first. */
export class guildmemberview extends hallpage {
  private members: GuildMember[] = [];
  /** The role id of the member whose row shows its bar of actions. */
  private openID = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_MEMBERS, ({ data }: Reply<'Alliance', 'onMembers'>) => {
      // Gives 1 for the player and 0 for others, so that it can be subtracted in the comparison.
      const own = ({ roleID }: GuildMember) => Number(roleID === player.getRoleID());
      // Sorts a copy, so the reply's array keeps its order. The role id settles the remaining
      // ties, which keeps equals from swapping places between two replies.
      this.members = [...data].sort((a, b) => b.rank - a.rank || own(b) - own(a) || a.roleID - b.roleID);
    });
  }

  protected ask(): void {
    Server.Alliance.members();
  }

  protected updatePage(): void {
    this.rows.show(this.members, guildmembercell, (cell, member) => cell.setData(member, member.roleID === this.openID, () => this.toggle(member.roleID)));
  }

  private toggle(roleID: number): void {
    // 0 means that no row is open. A click on the open row closes it; a click on another moves the
    // bar there, so at most one is open.
    this.openID = roleID === this.openID ? 0 : roleID;
    this.redraw();
  }
}

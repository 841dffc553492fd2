/*
 * Shows the ranking for the boss that the opener passes in. receive starts both the drawing and
 * the request; the reply comes back as an event whose list is stored and then drawn. The boss
 * isn't kept in a field: it lives on in the request's closure.
 */
import type { Reply } from '../../../../content/schema';
import type { Button, Node, Part } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { rivalrow } from '../../../widgets/ranks/rivalrow';

/** The guild's members by their best damage against one boss. */
export class guildcopyranktip extends basetip {
  btn_close!: Part<Button>;
  lv_members!: Part<hvlistview>;
  node_none!: Part<Node>;

  /**
   * Undefined before the reply, empty when nobody has fought; the notice shows for the second
   * alone.
   */
  private members?: Reply<'GuildFight', 'onRankList'>['data']['list'];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    // The event carries the reply's data itself, not the reply, so list is taken straight from it.
    this.addEvt(NET_EVT.GUILDFIGHT_RANKLIST, ({ list }: Reply<'GuildFight', 'onRankList'>['data']) => {
      this.members = list;
    });
  }

  override receive(boss: number): void {
    this.keepDrawn(this.updateView);
    // Given as a function, so the request can be repeated for the same boss.
    this.keepAsked(() => Server.GuildFight.rankList(boss));
  }

  private updateView(): void {
    this.node_none.active = this.members?.length === 0;
    // The rank is the position in the server's list, counted from 1, so that order is trusted and
    // nothing is sorted here. roleID and rank stand after the spread so that they win over fields
    // of the same name.
    this.lv_members.show(this.members ?? [], rivalrow, (row, member, i) =>
      row.showRival({ ...member, roleID: member.ID, rank: i + 1 }, text('guildRaidDamage') + intInFull(member.damage)),
    );
    // Has to follow show, since the pop-up is fitted to the rows the list now holds.
    fitToList(this, this.lv_members);
  }
}

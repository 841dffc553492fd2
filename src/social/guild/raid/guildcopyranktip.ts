import type { Reply } from '../../../../content/schema';
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { commontool } from '../../../foundation/commontool';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { queryServer } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { rivalrow } from '../../../widgets/ranks/rivalrow';

/** The guild's members by their best damage against one boss. */
export class guildcopyranktip extends basetip {
  btn_close!: Part<Button>;
  lv_members!: Part<hvlistview>;
  node_none!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.GUILDFIGHT_RANKLIST, this.updateView);
  }

  override receive(boss: number): void {
    queryServer(() => Server.GuildFight.rankList(boss));
  }

  private updateView({ list }: Reply<'GuildFight', 'onRankList'>['data']): void {
    this.node_none.active = !list.length;
    this.lv_members.show(list, rivalrow, (row, member, i) =>
      row.showRival({ ...member, roleID: member.ID, rank: i + 1 }, text('guildRaidDamage') + commontool.instance.intInFull(member.damage)),
    );
  }
}

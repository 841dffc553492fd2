import type { Reply } from '../../../../content/schema';
import type { Node, Part } from '../../../engine';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { guildnotecell } from './guildnotecell';
import { hallpage } from './hallpage';

/** What has happened in the guild, the newest first. The server writes the lines. */
export class guildnoteview extends hallpage {
  lv_log!: Part<hvlistview>;
  node_none!: Part<Node>;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_RECORDEVENT, this.updateRecordEvent);
  }

  protected ask(): void {
    Server.Alliance.recordEvent();
  }

  private updateRecordEvent({ data }: Reply<'Alliance', 'onRecordEvent'>): void {
    const entries = Object.entries(data).map(([str, time]) => ({ str, time }));
    entries.sort((a, b) => b.time - a.time);
    this.node_none.active = !entries.length;
    this.lv_log.show(entries, guildnotecell, (cell, entry) => cell.setData(entry));
  }
}

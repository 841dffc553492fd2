/*
 * Shows the guild's log. The reply to recordEvent arrives as an event, is turned from an object
 * into a sorted array, and is drawn by updatePage with one cell for each entry.
 */
import type { Reply } from '../../../../content/schema';
import type { Node, Part } from '../../../engine';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { guildnotecell } from './guildnotecell';
import { hallpage } from './hallpage';

/** What has happened in the guild, the newest first. The server writes the lines. */
export class guildnoteview extends hallpage {
  node_none!: Part<Node>;

  /**
   * Undefined until the first reply, so that the notice for an empty log waits for it.
   */
  private entries?: { str: string; time: number }[];

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.ALLIANCE_RECORDEVENT, ({ data }: Reply<'Alliance', 'onRecordEvent'>) => {
      // The reply is keyed by the text of the line, with its time as the value, so two entries
      // with the very same text can't both be in it.
      this.entries = Object.entries(data).map(([str, time]) => ({ str, time }));
      this.entries.sort((a, b) => b.time - a.time);
    });
  }

  protected ask(): void {
    Server.Alliance.recordEvent();
  }

  protected updatePage(): void {
    this.node_none.active = this.entries?.length === 0;
    this.rows.show(this.entries ?? [], guildnotecell, (cell, entry) => cell.setData(entry));
  }
}

/*
 * Asks the server for the guild ranking and draws it as a list, with the player's guild repeated
 * in a row of its own. The answer is only stored by the event handler; updateView, registered for
 * redrawing, turns it into rows.
 */
import type { Reply } from '../../../content/schema';
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { NET_EVT } from '../../foundation/eventdef';
import { Server } from '../../net/csdefmanager';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { fitToList } from '../../widgets/popups/fittolist';
import { guildmanager } from './guildmanager';
import { guildrankcell } from './guildrankcell';

const BY_LEVEL = 1;

/** All guilds by their level, and the player's own below them. */
export class guildranktip extends basetip {
  btn_close!: Part<Button>;
  lv_guilds!: Part<hvlistview>;
  own!: Part<guildrankcell>;

  private ranking?: Reply<'Alliance', 'onLeaderBoards'>['data'];

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.ALLIANCE_RANK, ({ data }: Reply<'Alliance', 'onLeaderBoards'>) => {
      this.ranking = data;
    });
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
    this.keepAsked(() => Server.Alliance.leaderBoards(BY_LEVEL));
  }

  private updateView(): void {
    // Until the first answer there is nothing to rank, and the own row stays hidden.
    if (!this.ranking) return;
    const { list, myrank } = this.ranking;
    // A row's rank is its position plus one, so with myrank 3 the row at index 2 turns gold.
    this.lv_guilds.show(list, guildrankcell, (cell, guild, i) => cell.setData(i + 1, guild, i + 1 === myrank));
    fitToList(this, this.lv_guilds);
    this.own.node.active = true;
    // The own row is filled from guildmanager, not from the list, so it doesn't depend on the
    // guild being among the rows.
    this.own.setData(myrank, guildmanager.instance.getBaseInfo(), true);
  }
}

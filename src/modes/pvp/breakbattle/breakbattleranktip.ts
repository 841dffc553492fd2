/*
 * Asks for the ranking when the pop-up loads and draws it from breakbattlemanager, where the reply
 * handler has put it. One fill function serves both the list and the player's own row, so the two
 * can't differ in form.
 */
import type { Ranked } from '../../../../content/records';
import type { Button, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { petmanager } from '../../../heroes/petmanager';
import { Server } from '../../../net/csdefmanager';
import { askThenDraw } from '../../../net/waiting';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { powerLine, rivalrow } from '../../../widgets/ranks/rivalrow';
import { breakbattlemanager } from './breakbattlemanager';

/** The week's ranking of the Gauntlet. */
export class breakbattleranktip extends basetip {
  lv_rank!: Part<hvlistview>;
  node_none!: Part<Node>;
  row_own!: Part<rivalrow>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    askThenDraw(this, () => Server.BreakBattle.queryRankList(), this.showRanking);
  }

  private showRanking(): void {
    // Needs a stored ranking: without one, taking it apart would throw. So this may run only after
    // the answer.
    const { rankList, myInfo } = breakbattlemanager.instance.getRankList()!;
    // The player's entries show the power worked out here, not the figure in the server's entry.
    const ownPower = petmanager.instance.getTeamFightPoint(true);
    // Works on a copy of the entry; writing the server's name into the stored one would add it
    // again at the next drawing. A missing score counts as 0.
    const fill = (row: rivalrow, entry: Ranked) =>
      row.showRival(
        { ...entry, name: text('serverInBrackets', entry.serverID) + entry.name },
        powerLine(entry.roleID === myInfo.roleID ? ownPower : entry.power),
        text('contestPoints') + intToString(entry.score ?? 0),
      );
    this.node_none.active = !rankList.length;
    this.lv_rank.show(rankList, rivalrow, fill);
    fitToList(this, this.lv_rank);
    this.row_own.node.active = true;
    fill(this.row_own, myInfo);
  }
}

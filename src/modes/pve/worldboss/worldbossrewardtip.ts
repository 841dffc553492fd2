/*
 * Lists the rank rewards from the worldbossrankreward table, one tab for players and one for
 * guilds. Nothing is asked of the server: choosing a tab filters the table's rows and fills the
 * list from them.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { rowsOf, text } from '../../../foundation/clientdb';
import { goodsOf } from '../../../rules/eventgoods';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { prizerow } from '../../../widgets/ranks/prizerow';
import { RANKING_TABS } from './worldbossmanager';

/** What the ranks of players and of guilds get at night. */
export class worldbossrewardtip extends basetip {
  btn_close!: Part<Button>;
  node_tab!: Part<c_uitablist>;
  lv_cell!: Part<hvlistview>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.node_tab.setTabTitleList(RANKING_TABS.map(name => text(name)));
    this.node_tab.setTabClickFunc(tab => this.showTab(tab));
    this.node_tab.gotoTab(0, true);
  }

  private showTab(tab: number): void {
    // Types count from 1 in the order of RANKING_TABS, so tab 0 shows type 1.
    const rows = rowsOf('worldbossrankreward').filter(({ type }) => type === tab + 1);
    this.lv_cell.show(rows, prizerow, (cell, row) => {
      const { rankMin, rankMax } = row;
      const ranks = text('bossRank', rankMin === rankMax ? rankMin : `${rankMin}~${rankMax}`);
      // The last row is worded from rankMin alone, so 51 to 100 reads as rank 51 and below. Above
      // it, a row from 4 to 10 reads 4~10, and one from 1 to 1 just 1.
      cell.show(row === rows.at(-1) ? text('bossRankAndBelow', text('bossRank', rankMin)) : ranks, goodsOf(row, 'reward', 'num'));
    });
  }
}

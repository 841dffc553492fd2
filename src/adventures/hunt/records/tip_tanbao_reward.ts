/*
 * Lists the rewards for each range of ranks, for players or guilds by tab. Everything comes from
 * the client's own tables, so nothing is asked of the server.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { rowsOf, text } from '../../../foundation/clientdb';
import { HUNT_RANKING, rewardsOf } from '../../../rules/hunt';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { prizerow } from '../../../widgets/ranks/prizerow';

/**
 * A tab's index picks its type, so the order here is the order on screen.
 */
const TABS = [
  { title: 'huntPlayers', type: HUNT_RANKING.PLAYERS },
  { title: 'huntGuilds', type: HUNT_RANKING.GUILDS },
] as const;

/** What the ranks of players and of guilds get at the end of the week. */
export class tip_tanbao_reward extends basetip {
  node_tab!: Part<c_uitablist>;
  lv_reward!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.node_tab.setTabTitleList(TABS.map(({ title }) => text(title)));
    // Set before the first tab is selected, because showRewards is called from nowhere else.
    this.node_tab.setTabClickFunc(tab => this.showRewards(TABS[tab].type));
    this.node_tab.gotoTab(0, true);
  }

  private showRewards(type: number): void {
    const rows = rowsOf('tanbaorankreward').filter(row => row.type === type);
    this.lv_reward.show(rows, prizerow, (cell, row) => {
      const { rankMin, rankMax } = row;
      // A range of a single rank shows one number: 1 and 1 give 1, while 4 and 10 give 4~10.
      cell.show(text('huntRank', rankMin === rankMax ? rankMin : `${rankMin}~${rankMax}`), rewardsOf(row));
    });
  }
}

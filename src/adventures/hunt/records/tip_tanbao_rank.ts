/*
 * Shows the rankings of players and guilds on two tabs. Answers are kept by type in ranks, and
 * asked records which types were already requested, so changing tabs draws from what has come and
 * sends a request only if needed. Every path ends in showRanks, which reads the type of the
 * current tab.
 */
import type { HuntRanks } from '../../../../content/protocol/TreasureHunt';
import type { Button, Label, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { HUNT_RANKING } from '../../../rules/hunt';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { cell_tanbao_rank } from './cell_tanbao_rank';

/**
 * The order is that of the tabs: the current tab's index picks the type.
 */
const TABS = [
  { title: 'huntPlayers', type: HUNT_RANKING.PLAYERS },
  { title: 'huntGuilds', type: HUNT_RANKING.GUILDS },
] as const;

/** The week's rankings of players and of guilds. Each is asked for once a day. */
export class tip_tanbao_rank extends basetip {
  node_tab!: Part<c_uitablist>;
  lv_rank!: Part<hvlistview>;
  node_none!: Part<Node>;
  text_unranked!: Part<Label>;
  row_own!: Part<cell_tanbao_rank>;
  btn_close!: Part<Button>;

  /** The rankings that have come, by type. */
  private readonly ranks = new Map<number, HuntRanks>();
  /** The types that were asked for today. */
  private readonly asked = new Set<number>();

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.TANBAO_RANK_QUERY, ({ data }: { data: HuntRanks }) => {
      // An answer without a type is filed under the current tab. One for the other tab is stored
      // as well, and shown when that tab is opened.
      this.ranks.set(data.type || this.type, data);
      this.showRanks();
    });
    this.node_tab.setTabTitleList(TABS.map(({ title }) => text(title)));
    // A tab must be selected before anything reads type. The click function is set only
    // afterwards, so the first request is left to keepAsked.
    this.node_tab.gotoTab(0, true);
    this.node_tab.setTabClickFunc(() => {
      if (!this.asked.has(this.type)) this.ask();
      this.showRanks();
      this.lv_rank.scrollToItem(0);
    });
    this.keepAsked(() => {
      // Forgets the requests but not the rankings, so the old list stays on view until the new one
      // arrives. The other type is asked for again when its tab is next opened.
      this.asked.clear();
      this.ask();
    });
    this.showRanks();
  }

  private get type(): number {
    return TABS[this.node_tab.getCurTabIdx()].type;
  }
  private ask(): void {
    this.asked.add(this.type);
    Server.TreasureHunt.rankList(this.type);
  }

  private showRanks(): void {
    const ranks = this.ranks.get(this.type);
    // Rank 0 stands for unranked and also for a ranking that hasn't come yet; the checks on ranks
    // below keep the two apart.
    const own = ranks?.myRank.rank ?? 0;
    // Places follow the order of the list, counted from 1. With an own rank of 3, the third row is
    // marked.
    this.lv_rank.show(ranks?.rankList ?? [], cell_tanbao_rank, (cell, entry, i) => cell.setData(i + 1, entry, i + 1 === own));
    this.node_none.active = !!ranks && !ranks.rankList.length;
    this.text_unranked.node.active = !!ranks && !own;
    this.row_own.node.active = own > 0;
    if (ranks && own) this.row_own.setData(own, ranks.myRank, true);
  }
}

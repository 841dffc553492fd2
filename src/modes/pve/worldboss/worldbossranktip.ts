/*
 * Shows the damage rankings by tab, with the player's own rank at the bottom. A click on a tab
 * asks the server for that ranking; the answer arrives as an event, is filed in _listData by tab,
 * and showRanks reads it from there. Answers are kept as long as the pop-up object lives, so a tab
 * visited before still has its earlier list until a new one comes.
 */
import type { Reply } from '../../../../content/schema';
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { Server } from '../../../net/csdefmanager';
import { askThenDraw } from '../../../net/waiting';
import type { c_uitablist } from '../../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { RANKING_TABS } from './worldbossmanager';
import { worldbossrankcell } from './worldbossrankcell';

type Ranks = Reply<'WorldBoss', 'onGetRank'>['data'];

/** Today's damage, by players and by guilds. */
export class worldbossranktip extends basetip {
  btn_close!: Part<Button>;
  node_tab!: Part<c_uitablist>;
  lv_item!: Part<hvlistview>;
  text_null!: Part<Node>;
  node_bottom!: Part<worldbossrankcell>;

  /** The rankings that have come, by tab. */
  private readonly _listData: (Ranks | undefined)[] = [];
  /** The tab whose answer is on its way. */
  private asked = 0;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.addEvt(NET_EVT.WORLD_BOSS_GET_RANK, ({ data }: { data: Ranks }) => {
      this._listData[this.asked] = data;
    });
    this.node_tab.setTabTitleList(RANKING_TABS.map(name => text(name)));
    this.node_tab.setTabClickFunc(() => {
      this.lv_item.scrollToTop();
      this.keepDrawn(this.showRanks);
      // one ranking at a time: the answer doesn't say which it is
      askThenDraw(this, () => this.ask(), this.showRanks);
    });
    this.node_tab.gotoTab(0, true);
  }

  private showRanks(): void {
    const ranks = this._listData[this.node_tab.getCurTabIdx()];
    const mine = ranks?.myInfo;
    // The list counts from 0 and ranks from 1, so index 4 is rank 5; that row is marked as own if
    // mine has rank 5.
    this.lv_item.show(ranks?.list ?? [], worldbossrankcell, (cell, row, i) => cell.setData(i + 1, row, i + 1 === mine?.rank));
    // Stays hidden until an answer has come, so that waiting isn't taken for an empty ranking.
    this.text_null.active = !!ranks && !ranks.list.length;
    // A missing rank or rank 0 hides the own row.
    this.node_bottom.node.active = !!mine?.rank;
    if (mine?.rank) this.node_bottom.setData(mine.rank, mine, true);
  }

  private ask(): void {
    this.asked = this.node_tab.getCurTabIdx();
    Server.WorldBoss.getRank(this.asked + 1);
  }
}

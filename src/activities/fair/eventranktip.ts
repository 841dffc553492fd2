import type { Button, Label, Part, Sprite } from '../../engine';
import { text } from '../../foundation/clientdb';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { endList, shorten } from '../../widgets/popups/fittolist';
import { prizerow } from '../../widgets/ranks/prizerow';
import { eventtip } from '../pieces/eventpage';
import { bracketWords, type RankBracket, type rankboard } from '../pieces/rankboard';
import type { RankedPlayer } from '../pieces/rankrow';

const TAB = { BOARD: 0, REWARDS: 1 };

/** The ranking of an event on one tab, and what its ranks get on the other. */
export abstract class eventranktip<R = object, X = object> extends eventtip<object, R, X> {
  panel!: Part<Sprite>;
  btn_close!: Part<Button>;
  tabs!: Part<c_uitablist>;
  board!: Part<rankboard>;
  lv_reward!: Part<hvlistview>;
  text_desc!: Part<Label>;

  override isHideOtherTip = false;

  private ranking?: { rows: readonly RankedPlayer[]; mine: RankedPlayer };
  /** How far all parts stand below their places in the layout. */
  private sunk = 0;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }
  override start(): void {
    this.tabs.setTabTitleList([text('eventRankings'), text('eventRankRewards')]);
    this.tabs.setTabClickFunc(tab => {
      this.board.node.active = tab === TAB.BOARD;
      this.lv_reward.node.active = tab === TAB.REWARDS;
      this.redraw();
    });
    this.tabs.gotoTab(TAB.BOARD, true);
    super.start();
    this.keepAsked(() => this.event.control && this.query());
  }

  override updateView(): void {
    if (!this.event.control) {
      this.hide();
      return;
    }
    this.lv_reward.show(this.brackets(), prizerow, (cell, row) => cell.show(bracketWords(row), row.goods));
    if (this.ranking) this.board.show(this.ranking.rows, this.ranking.mine, this.brackets());
    const rewards = endList(this.lv_reward);
    const board = this.ranking ? this.board.spare : rewards;
    this.text_desc.node.y += shorten(this.board.node.active ? board : rewards, this.panel.node);
    this.centre(Math.min(board, rewards));
  }

  /** Puts the longer page into the middle of the screen: with either, the tabs stand in the same place. */
  private centre(spare: number): void {
    for (const part of this.node.children) if (part !== this.tipmask) part.y += this.sunk - spare / 2;
    this.sunk = spare / 2;
  }

  /** Asks for the ranking; its answer goes to showBoard. */
  protected abstract query(): void;
  protected abstract brackets(): RankBracket[];

  protected showBoard(rows: readonly RankedPlayer[], mine: RankedPlayer): void {
    this.ranking = { rows, mine };
    this.redraw();
  }
}

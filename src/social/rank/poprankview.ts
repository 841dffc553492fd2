/*
 * Shows one board at a time. Choosing a tab sets board, hands showBoard over to draw what
 * rankmanager holds, and asks the server for that board.
 */
import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { tipsmanager } from '../../foundation/tipsmanager';
import { systemmanager } from '../../main/system/systemmanager';
import { Server } from '../../net/csdefmanager';
import { BOARD } from '../../rules/contests';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import type { c_uitablist } from '../../widgets/lists/c_uitablist';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { poprankcell } from './poprankcell';
import { rankmanager } from './rankmanager';

/** The Rankings: a tab for each board, and the player's own row at the foot. */
export class poprankview extends basetip {
  tabs!: Part<c_uitablist>;
  lv_rank!: Part<hvlistview>;
  row_own!: Part<poprankcell>;
  btn_help!: Part<Button>;
  btn_close!: Part<Button>;

  private board: number = BOARD.POWER;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_help.onClick(() => tipsmanager.instance.showHelpTip(SYS_VIEW_ENUM.RANK));
  }

  override start(): void {
    super.start();
    this.tabs.setTabTitleList(systemmanager.instance.getSystemFuncsNames(SYS_VIEW_ENUM.RANK) ?? []);
    this.tabs.setTabClickFunc(tab => {
      // Tab 0 is board 1, so the tab titles have to stand in the order of the board numbers.
      this.board = tab + 1;
      this.lv_rank.scrollToTop();
      this.keepDrawn(this.showBoard);
      this.keepAsked(() => Server.Rank.getRank(this.board));
    });
    // Comes last, because the handler set above is what draws a board and asks for it.
    this.tabs.gotoTab(0, true);
  }

  private showBoard(): void {
    // Held in a local, so that a cell filled later still gets the board its rows came from, even
    // if a tab has changed this.board.
    const { board } = this;
    const own = rankmanager.instance.getOwnRow(board);
    this.lv_rank.show(rankmanager.instance.getRankByType(board) ?? [], poprankcell, (cell, entry) => cell.setData(board, entry));
    // There is no own entry while the board hasn't been stored, or when it came without the
    // player's record.
    this.row_own.node.active = !!own;
    if (own) this.row_own.setData(board, own);
  }
}

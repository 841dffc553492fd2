/*
 * Fills a list with the mini-games and sets the help of the title bar. The bar is set up once on
 * loading, while the rows are drawn through keepDrawn from start on.
 */
import type { Part } from '../engine';
import type { basetopview } from '../foundation/basetopview';
import { baseview } from '../foundation/baseview';
import { SYS_VIEW_ENUM as S } from '../rules/systems';
import type { hvlistview } from '../widgets/lists/hvlistview';
import { cell_minigame_select } from './cell_minigame_select';
import { minigames } from './minigames';

/** The list of mini-games, a row for each. */
export class view_minigame_main extends baseview {
  node_topview!: Part<basetopview>;
  sv_cell!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.node_topview.setHelpCfg(S.MINIGAME_MAIN_VIEW);
  }

  override start(): void {
    super.start();
    this.keepDrawn(this.updateView);
  }

  /**
   * Asks minigames() anew at each call, so the rows follow whatever it returns then.
   */
  updateView(): void {
    this.sv_cell.show(minigames(), cell_minigame_select, (cell, game) => cell.setData(game));
  }
}

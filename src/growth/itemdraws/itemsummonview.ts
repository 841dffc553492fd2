/*
 * Hands each of the two sections on this screen its draw, once, in onLoad, after which the
 * sections handle prices, requests and results themselves.
 */
import type { Part } from '../../engine';
import type { basetopview } from '../../foundation/basetopview';
import { baseview } from '../../foundation/baseview';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { chiDraw, treasureDraw } from './draws';
import type { itemdrawsection } from './itemdrawsection';

/** Both draws of things on one screen. */
export class itemsummonview extends baseview {
  node_top!: Part<basetopview>;
  node_holy!: Part<itemdrawsection>;
  node_treasure!: Part<itemdrawsection>;

  override onLoad(): void {
    super.onLoad();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.ITEM_SUMMON);
    this.node_holy.setDraw(chiDraw);
    // No labels are passed, so the buttons here say DRAW_LABELS and not treasureDraw.labels.
    this.node_treasure.setDraw(treasureDraw);
  }
}

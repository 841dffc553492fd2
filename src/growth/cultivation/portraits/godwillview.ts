/*
 * Shows three lists of offers behind tabs and slides between them. start titles a tab for each
 * page and registers turnTo before it goes to the first tab. turnTo moves shown, from which
 * updateView picks both the list to fill and its offers.
 */
import { type Part, stopTweens, tween } from '../../../engine';
import { DESIGN } from '../../../engine/design';
import type { basetopview } from '../../../foundation/basetopview';
import { baseview } from '../../../foundation/baseview';
import { clientdb, text } from '../../../foundation/clientdb';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_uitablistNew } from '../../../widgets/lists/c_uitablistNew';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { godwillcell } from './godwillcell';

const SLIDE_SECONDS = 0.3;

/** The Portrait Hall: three scrolls of heroes whose shards Pigment buys. */
export class godwillview extends baseview {
  node_top!: Part<basetopview>;
  tabs!: Part<c_uitablistNew>;
  page!: Part<hvlistview[]>;

  /**
   * Index of the page on view, from 0. The offer lists count from 1, so page 0 asks for list 1.
   */
  private shown = 0;

  override start(): void {
    super.start();
    this.node_top.setHelpCfg(SYS_VIEW_ENUM.GODWILL);
    this.tabs.setTabTitleList(this.page.map((_, i) => text('portraitScroll', i + 1)));
    this.tabs.setTabClickFunc(page => this.turnTo(page));
    this.tabs.gotoTab(0, true);
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    this.page[this.shown].show(clientdb.instance.getPetChallengeList(this.shown + 1).reverse(), godwillcell, (cell, offer) => cell.show(offer));
  }

  /** Slides to a page: a later one comes in from the right, an earlier one from the left. */
  private turnTo(page: number): void {
    const [old, next] = [this.page[this.shown].node, this.page[page].node];
    // From page 0 to page 2 this is +width: the new page starts on the right and the old one
    // leaves to -width.
    const from = Math.sign(page - this.shown) * DESIGN.width;
    this.shown = page;
    // Running slides are stopped first, or the end of an earlier one could hide a page that is on
    // view again.
    for (const { node } of this.page) {
      stopTweens(node);
      node.active = node === old || node === next;
    }
    this.redraw();
    if (old === next) return;
    next.x = from;
    tween(next).to(SLIDE_SECONDS, { x: 0 }).start();
    tween(old)
      .to(SLIDE_SECONDS, { x: -from })
      .call(() => (old.active = false))
      .start();
  }
}

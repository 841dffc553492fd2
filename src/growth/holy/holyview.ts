/*
 * Joins the merging page and the draw page in one collectionview, which gets their titles, the
 * draw and the red point test.
 */
import type { Part } from '../../engine';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { collectionview } from '../itemdraws/collectionview';
import { chiDraw } from '../itemdraws/draws';
import { holymanager } from './holymanager';
import type { holymergepage } from './holymergepage';

/** The screen of Chi: merging it, and drawing it. */
export class holyview extends collectionview {
  page_own!: Part<holymergepage>;

  override onLoad(): void {
    super.onLoad();
    // The merging page runs its result timers on this view, so host must be set before a merge is
    // answered.
    this.page_own.host = this;
    this.setUp({
      system: SYS_VIEW_ENUM.HOLY_GENIUS,
      titles: ['chiMergeTab', 'chiDrawTab'],
      draw: chiDraw,
      // Part 1 leaves the draw out, which would otherwise light this too.
      isWaiting: () => holymanager.instance.isRedPoint(1),
    });
  }

  override receive({ isMerging = false } = {}): void {
    this.showPage(isMerging);
  }
}

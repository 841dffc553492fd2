/*
 * Sets up the two-tab treasure screen by giving the shared collectionview its system, titles, draw
 * and red-point test.
 */
import type { Part } from '../../engine';
import { SYS_VIEW_ENUM } from '../../rules/systems';
import { collectionview } from '../itemdraws/collectionview';
import { treasureDraw } from '../itemdraws/draws';
import type { treasurelistpage } from './treasurelistpage';
import { treasuremanager } from './treasuremanager';

/** The screen of treasures: all of them, and the draw of their shards. */
export class treasureview extends collectionview {
  page_own!: Part<treasurelistpage>;

  override onLoad(): void {
    super.onLoad();
    // Part 1 leaves out the waiting draw, so this mark speaks only of treasures that can grow.
    const isWaiting = () => treasuremanager.instance.isRedPoint(1);
    this.setUp({ system: SYS_VIEW_ENUM.TREASURE_LIST, titles: ['treasuresTab', 'treasureDrawTab'], draw: treasureDraw, isWaiting });
  }
}

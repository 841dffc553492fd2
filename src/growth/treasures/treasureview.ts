import type { Part } from '../../engine';
import { NET_EVT } from '../../foundation/eventdef';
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
    const isWaiting = () => treasuremanager.instance.isRedPoint(1);
    this.setUp({ system: SYS_VIEW_ENUM.TREASURE_LIST, titles: ['treasuresTab', 'treasureDrawTab'], draw: treasureDraw, isWaiting });
    this.addEvt([NET_EVT.TREASURE_ACTIVE, NET_EVT.TREASURE_UPGRADE], this.updateRedPoint);
  }
}

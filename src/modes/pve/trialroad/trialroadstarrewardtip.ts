/*
 * Shows a chapter's star boxes as claim rows and offers a way from them to the chapter's stages.
 * The chapter number arrives through receive and is kept in a field; updateView reads it and asks
 * the manager for the boxes anew, so claim states are not stored here.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { tipsmanager } from '../../../foundation/tipsmanager';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { trialroadmanager } from './trialroadmanager';
import { trialroadstarrewardcell } from './trialroadstarrewardcell';
import { trialroadtip } from './trialroadtip';

/** The boxes that a chapter's stars open. */
export class trialroadstarrewardtip extends basetip {
  btn_close!: Part<Button>;
  lv_item!: Part<hvlistview>;

  private _chapter_id = 1;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive(chapter = 1): void {
    // Set before keepDrawn, since updateView reads it.
    this._chapter_id = chapter;
    this.keepDrawn(this.updateView);
  }

  private updateView(): void {
    const chapter = this._chapter_id;
    this.lv_item.show(trialroadmanager.instance.getBoxes(chapter), trialroadstarrewardcell, (cell, box) => cell.setData(chapter, box, () => this.toStages()));
  }

  /** Leads to the chapter's pop-up, which may already be open below this one. */
  private toStages(): void {
    const mapID = this._chapter_id;
    if (!trialroadmanager.instance.isOpen(mapID)) {
      tipsmanager.instance.refuse(text('trialChapterLocked'));
      return;
    }
    // Looked up before hide, because the search goes through this node's parent. Siblings that are
    // no longer valid are skipped; without a parent the result is undefined and the pop-up is
    // opened.
    const isBelow = this.node.parent?.children.some(node => node.isValid && node.get(trialroadtip));
    this.hide();
    if (!isBelow) tipsmanager.instance.showTip<trialroadtip>('prefab/trialroad/trialroadtip', { mapID });
  }
}

/*
 * Shows the prizes of a grid draw in a row, with a sound. The caller passes the drops and, if it
 * likes, a callback, which is set as the pop-up's hide callback so that the caller can wait with
 * its own changes.
 */
import type { TileDrop } from '../../../content/protocol/ActivityDaily';
import type { Part } from '../../engine';
import { AudioConfig } from '../../foundation/audioconfig';
import { audiomanager } from '../../foundation/audiomanager';
import { basetip } from '../../foundation/basetip';
import { showReward } from '../../widgets/icons/rewardcell';
import type { hvlistview } from '../../widgets/lists/hvlistview';
import { prizecell } from '../pieces/prizecell';

/** The result of a grid draw: the drawn numbers, each with its prize. */
export class activityrewardtip121 extends basetip {
  lv_item!: Part<hvlistview>;

  override isHideOtherTip = false;

  override receive({ dropData, callFunc }: { dropData: readonly TileDrop[]; callFunc?: () => void }): void {
    this.setHideCallFunc(callFunc ?? null);
    audiomanager.instance.playEffect(AudioConfig.UI_HuoDeWuPin2);
    // The value given to appear grows by 0.1 with each cell, 0.1, 0.2, 0.3, so the cells differ in
    // it by their place in the row.
    this.lv_item.show(dropData, prizecell, (cell, drop, index) => {
      showReward(cell, drop);
      cell.text_note.text = String(drop.number);
      cell.appear(0.1 * (index + 1));
    });
  }
}

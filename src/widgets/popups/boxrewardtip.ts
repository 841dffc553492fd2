/*
 * Previews the contents of a box: receive writes the description and gives every entry to a
 * rewardcell as an id and a count. It only shows things and claims nothing.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { rewardcell } from '../icons/rewardcell';
import type { hvlistview } from '../lists/hvlistview';

export interface BoxReward {
  itemID: number;
  itemNum: number;
}

/** The pop-up that previews what a reward box holds. */
export class boxrewardtip extends basetip {
  text_desc!: Part<Label>;
  lv_item!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  /** data: a list, or entries by number. */
  override receive({ data, desc = '' }: { data: Readonly<Record<number, BoxReward>> | readonly BoxReward[]; desc?: string }): void {
    this.text_desc.text = desc;
    // Turns both forms into a list. Entries under whole numbers come in ascending order, so { 2:
    // b, 1: a } is shown as a, b.
    const rewards: readonly BoxReward[] = Object.values(data);
    this.lv_item.show(rewards, rewardcell, (cell, { itemID, itemNum }) => cell.setData(itemID, itemNum));
  }
}

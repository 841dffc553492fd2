/*
 * Shows some words and a grid of rewards; both buttons merely close it. The list is filled before
 * fitToList is given it.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { rewardcell } from '../icons/rewardcell';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

interface Reward {
  id?: number;
  count?: number;
}

/** The pop-up that previews a reward, and what the player must do for it. */
export class rewardpreviewtip extends basetip {
  text_tips!: Part<Label>;
  lv_item!: Part<hvlistview>;
  btn_confirm!: Part<Button>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close, this.btn_confirm);
  }

  setData(words: string, rewards: readonly Reward[]): void {
    this.text_tips.text = words;
    // Rewards without an ID, or with 0, get no cell. This is what lets the next line use id! for
    // each cell.
    const shown = rewards.filter(reward => reward.id);
    this.lv_item.show(shown, rewardcell, (cell, { id, count }) => cell.setData(id!, count));
    fitToList(this, this.lv_item);
  }
}

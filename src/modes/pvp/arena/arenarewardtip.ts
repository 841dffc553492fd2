import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { text } from '../../../foundation/clientdb';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';

/** A range of ranks, and what it pays. */
export interface ArenaBracket {
  label: string;
  rewards: readonly { id: number; count: number }[];
}

/** What the player's rank in the Arena pays at night, and what the next better ones would. */
export class arenarewardtip extends basetip {
  text_title!: Part<Label>;
  text_bracket!: Part<Label[]>;
  lv_reward!: Part<hvlistview[]>;
  btn_close!: Part<Button>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.text_title.text = text('arenaWord') + text('arenaDailyRewards');
  }

  override receive({ current, next }: { current: ArenaBracket; next: ArenaBracket }): void {
    [current, next].forEach(({ label, rewards }, i) => {
      this.text_bracket[i].text = label;
      this.lv_reward[i].show(rewards, rewardcell, (cell, { id, count }) => cell.setData(id, count));
    });
  }
}

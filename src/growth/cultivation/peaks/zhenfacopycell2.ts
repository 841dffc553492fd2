/*
 * Splits one running count, cleared, into the table's last difficulty and the levels won beyond
 * it. setData stores the row and the count and draws from them; the buttons read both at the tap
 * and pass peakbattle a difficulty on the running scale, from which it subtracts the row's own
 * again.
 */
import type { Button, Label, Node, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { setting, text } from '../../../foundation/clientdb';
import { c_icon } from '../../../widgets/icons/c_icon';
import { showDrop } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fightLord, sweepPeak } from './peakbattle';
import { type PeakStageRow, rewardsOf } from './zhenfacopymanager';

/** The levels past a peak's last difficulty: the next one is fought, the last one won is swept. */
export class zhenfacopycell2 extends basecomponent {
  text_level!: Part<Label>;
  node_challenge!: Part<Node>;
  fight_rewards!: Part<hvlistview>;
  btn_fight!: Part<Button>;
  text_end!: Part<Label>;
  sweep_rewards!: Part<hvlistview>;
  btn_sweep!: Part<Button>;
  text_lock!: Part<Label>;

  private last!: PeakStageRow;
  private cleared = 0;

  override onLoad(): void {
    super.onLoad();
    this.btn_fight.onClick(() => fightLord(this.last, this.cleared + 1));
    this.btn_sweep.onClick(() => sweepPeak(this.last, this.cleared));
  }

  /** cleared: the peak's last difficulty in the table, plus the levels won beyond it. */
  setData(last: PeakStageRow, cleared: number): void {
    this.last = last;
    this.cleared = cleared;
    // With a last difficulty of 10 and cleared at 12, won is 2: the title shows level 3, the fight
    // is at difficulty 13 and the sweep at 12.
    const won = cleared - last.difficulty;
    const isOver = won >= setting('zhenfaMapdata_difficulty_max');
    // At the maximum there is no next level, so the last one won is shown.
    this.text_level.text = text('peakLordLevel') + (isOver ? won : won + 1);
    this.node_challenge.active = !isOver;
    this.text_end.node.active = isOver;
    this.btn_sweep.node.active = won > 0;
    this.text_lock.node.active = won <= 0;
    this.fight_rewards.show(rewardsOf(last, won + 1), c_icon, showDrop);
    // Before the first win this previews level 1, beside the text that says how to unlock it.
    this.sweep_rewards.show(rewardsOf(last, Math.max(1, won)), c_icon, showDrop);
  }
}

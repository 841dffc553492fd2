/*
 * Puts a difficulty into one of three states, worked out in setData from the player's level and
 * the highest cleared difficulty. The state lives only in which part is active. The tap handlers
 * are set once and read row at the tap, so a cell that is given another row acts on the new one.
 */
import type { Button, Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { clientdb, text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { c_icon } from '../../../widgets/icons/c_icon';
import { showDrop } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fightLord, sweepPeak } from './peakbattle';
import { type PeakStageRow, rewardsOf } from './zhenfacopymanager';

/** One difficulty of a peak: to be fought, to be swept, or still locked. */
export class zhenfacopycell extends basecomponent {
  text_title!: Part<Label>;
  rewards!: Part<hvlistview>;
  btn_fight!: Part<Button>;
  btn_sweep!: Part<Button>;
  text_lock!: Part<Label>;

  private row!: PeakStageRow;

  override onLoad(): void {
    super.onLoad();
    this.btn_fight.onClick(() => fightLord(this.row, this.row.difficulty));
    this.btn_sweep.onClick(() => sweepPeak(this.row, this.row.difficulty));
  }

  /** cleared: the highest difficulty that has been cleared. */
  setData(row: PeakStageRow, cleared: number): void {
    this.row = row;
    const { difficulty, needLevel } = row;
    const isAllowed = player.getLevel() >= needLevel;
    this.text_title.text = text('stageNumber', difficulty);
    this.rewards.show(rewardsOf(row), c_icon, showDrop);
    // With cleared at 3 and a sufficient level, 1 to 3 can be swept, 4 can be fought and 5 is
    // locked. Too low a level locks even a cleared difficulty.
    this.btn_sweep.node.active = isAllowed && difficulty <= cleared;
    this.btn_fight.node.active = isAllowed && difficulty === cleared + 1;
    this.text_lock.node.active = !isAllowed || difficulty > cleared + 1;
    // A missing level is named before a missing win.
    this.text_lock.text = isAllowed ? text('clearPeakStageFirst', difficulty - 1) : clientdb.instance.playerLvToLvStr(needLevel);
  }
}

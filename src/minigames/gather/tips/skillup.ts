import type { Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { clientdb } from '../../../foundation/clientdb';
import { gathermanager } from '../gathermanager';
import type { LearntSkill } from '../team/teammanager';
import type { gatherskillcard } from './gatherskillcard';

const SECONDS = 0.1;
const IN_A_ROW = 3;
const GAP = 12;

/** Flashes up what has just been learnt, and lets the run go on. */
export class skillup extends basetip {
  card!: Part<gatherskillcard[]>;
  /** The pick screen below it has to finish closing. */
  override isHideOtherTip = false;

  override receive(learnt: readonly LearntSkill[]): void {
    const { mySkill } = gathermanager.instance.skillPool;
    for (const [i, { id, level }] of learnt.slice(0, this.card.length).entries()) {
      const row = clientdb.instance.getSkillCfg(id, level);
      if (!row) return; // it stays until it is touched
      const { node } = this.card[i];
      const inRow = Math.min(IN_A_ROW, learnt.length - (i - (i % IN_A_ROW)));
      node.active = true;
      node.x = ((i % IN_A_ROW) - (inRow - 1) / 2) * (node.width + GAP);
      this.card[i].show({ ...row, maxLevel: mySkill.get(id)?.maxLevel ?? 0 });
    }
    this.scheduleOnce(this.hide, SECONDS);
  }

  override hideOver(): void {
    gathermanager.instance.pause = false;
  }
}

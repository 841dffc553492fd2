/*
 * Fills the result of a boss fight from two sources: the boss and the damage come from
 * worldbossmanager, the drops from the battle's result. It enters with the sound and style of a
 * win whatever the outcome.
 */
import { type battleresultdata, outcometip } from '../../../battle/result/outcometip';
import type { Label, Part } from '../../../engine';
import { intInFull } from '../../../foundation/amounts';
import { AudioConfig } from '../../../foundation/audioconfig';
import { text } from '../../../foundation/clientdb';
import { clamp } from '../../../rules/maths';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { bosslife } from './bosslife';
import { worldbossmanager } from './worldbossmanager';

/** After every fight against the boss, won or lost: the damage, what he has left, and the pay. */
export class worldbosswintip extends outcometip {
  life!: Part<bosslife>;
  text_hurt!: Part<Label>;
  sv_drop!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    this.enter(AudioConfig.UI_ZhanDouShengLi, 'win');
  }

  override receive(data: battleresultdata): void {
    this.data = data;
    const boss = worldbossmanager.instance.getWorldBossDB()!;
    // The damage shown stays between 0 and the boss's full life.
    const hurt = clamp(worldbossmanager.instance.getBossHurt(), 0, boss.hp);
    // Takes the damage off the life that the manager holds. With hp 1000, curHp 500 and a hurt of
    // 700, the text says 700 and the bar stops at 0.
    this.life.show(boss, Math.max(0, boss.curHp - hurt));
    this.text_hurt.text = text('bossDamage') + intInFull(hurt);
    this.sv_drop.show(data.dropData ?? [], rewardcell, (cell, drop, i) => {
      showReward(cell, drop);
      // The cells appear one after another, at 0.05, 0.10, 0.15 and so on.
      cell.appear(0.05 * (i + 1));
    });
  }
}

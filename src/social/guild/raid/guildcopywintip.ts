/*
 * Shows the chest reached, the bar of chests and the drops of a raid, with a victory sound and
 * animation. Whoever opens it may pass only the drops: damage and level are then read from
 * guildmanager, where raidbattle has kept them during the fight. Destroying the tip announces the
 * change to the raid's listeners and, if a guild fight is the current battle, leaves its scene.
 */
import type { Drop } from '../../../../content/records';
import { battlemanager } from '../../../battle/battlemanager';
import type { Part, Skeleton, Sprite } from '../../../engine';
import { AudioConfig } from '../../../foundation/audioconfig';
import { audiomanager } from '../../../foundation/audiomanager';
import { basetip } from '../../../foundation/basetip';
import { UI_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import { G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { guildmanager } from '../guildmanager';
import type { chestbar } from './chestbar';
import { chestPicture } from './chests';

const { BattleGuildFight } = G_BATTLE_TYPE_TAB;

/** Without damage and level, those of the fight that has just ended. */
export interface RaidResult {
  dropData?: Drop[];
  myHurt?: number;
  hurtLevel?: number;
}

/** What a fight or a sweep of the raid has brought. After a fight, closing it leaves the field. */
export class guildcopywintip extends basetip {
  node_skel!: Part<Skeleton>;
  img_chest!: Part<Sprite>;
  chests!: Part<chestbar>;
  sv_drop!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    audiomanager.instance.playEffect(AudioConfig.UI_ZhanDouShengLi);
    this.node_skel.play('wait');
    // Queued, so it follows 'wait' instead of cutting it short.
    this.node_skel.queue('wait_01', true);
  }

  /**
   * The defaults are read at the moment of the call and only for fields left undefined, so a
   * passed 0 stays 0. After a fight this must run before the next one starts, because that resets
   * the stored damage.
   */
  override receive({ dropData = [], myHurt = guildmanager.instance.getBossHurt(), hurtLevel = guildmanager.instance.getBossHurtLevel() }: RaidResult): void {
    this.img_chest.path = chestPicture(hurtLevel);
    // The level carries the boss in front of its last two digits: 305 gives Math.floor(3.05) = 3.
    // The chest picture above takes the whole level.
    this.chests.show(Math.floor(hurtLevel / 100), myHurt);
    this.sv_drop.show(dropData, rewardcell, (cell, drop, i) => {
      showReward(cell, drop);
      // The value grows with the place, 0.05 for the first cell and 0.2 for the fourth, which
      // staggers the cells.
      cell.appear(0.05 * (i + 1));
    });
  }

  override onDestroy(): void {
    super.onDestroy();
    emit(UI_EVT.GUILD_COPY_UPDATE);
    // The type is asked on closing, so a sweep, with no guild fight running, stays on the screen
    // where it was made.
    if (battlemanager.instance.getBattleType() === BattleGuildFight) battlemanager.instance.exitBattleScene(BattleGuildFight);
  }
}

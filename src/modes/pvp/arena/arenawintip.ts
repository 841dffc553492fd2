/*
 * Shows who was beaten, the player's rank, how far he climbed and what he won. The opponent and
 * both standings come from arenamanager, the drops from the result. It relies on the opponent and
 * the old standing having been saved before the fight, and on the new standing having arrived
 * before the result.
 */
import { heroes } from '../../../battle/ports';
import { type battleresultdata, outcometip } from '../../../battle/result/outcometip';
import type { Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { AudioConfig } from '../../../foundation/audioconfig';
import { text } from '../../../foundation/clientdb';
import { player } from '../../../foundation/ports';
import { scenemanager } from '../../../foundation/scenemanager';
import { SYS_VIEW_ENUM } from '../../../rules/systems';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { rewardcell, showReward } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { backToOpponents } from './arenabattle';
import { arenamanager } from './arenamanager';

/** A fight or a sweep in the Arena is won: who was beaten, the rank, and what it brought. */
export class arenawintip extends outcometip {
  head_own!: Part<c_faceicon>;
  head_enemy!: Part<c_faceicon>;
  text_own!: Part<Label>;
  text_enemy!: Part<Label>;
  text_rank!: Part<Label>;
  node_rise!: Part<Node>;
  text_rise!: Part<Label>;
  sv_drop!: Part<hvlistview>;

  override onLoad(): void {
    super.onLoad();
    // a sweep has had no battle whose fighters could cheer
    this.enter(AudioConfig.UI_ZhanDouShengLi, 'win', heroes.getTeam());
  }

  override receive(data: battleresultdata): void {
    const arena = arenamanager.instance;
    const enemy = arena.getBattleEnemyInfo();
    // topRank adds up the places climbed, so the difference is what this win brought: from 40 to
    // 43 means 3 places. Comparing the ranks themselves would go wrong for a player who had rank 0
    // before.
    const rise = arena.getRank().topRank - arena.getOldRank().topRank;
    this.data = data;
    this.head_own.setData(player.getFaceID(), true);
    this.text_own.text = player.getRoleName();
    // The opponent may be missing from the manager; then the face gets no data and the name stays
    // empty.
    this.head_enemy.setData(enemy?.face, false, enemy?.roleID, undefined, enemy?.frame);
    this.text_enemy.text = enemy?.name ?? '';
    this.text_rank.text = text('labelled', text('contestRank'), arena.getRank().rank);
    // Beating somebody below brings no places, and then the arrow and number are hidden.
    this.node_rise.active = rise > 0;
    this.text_rise.text = intToString(rise);
    this.sv_drop.show(data.dropData ?? [], rewardcell, (cell, drop, i) => {
      showReward(cell, drop);
      cell.appear(0.05 * (i + 1));
    });
    this.offerNext(true);
  }

  /** After a sweep there is no field to leave: the ladder below is drawn anew. */
  override hideOver(): void {
    // A sweep starts from the list above this screen, so ARENA_BASE is still the current view. A
    // fight returns through the leave entry of arenabattle instead.
    if (scenemanager.instance.getCurViewData()?.sysData.sysID === SYS_VIEW_ENUM.ARENA_BASE) backToOpponents();
  }
}

/*
 * Fills the result pop-up from two sources: the battle's result data, and what onlinebattlemanager
 * holds about the scores. receive does it all in one pass, with the player at index 0 and the
 * opponent at index 1 of each pair.
 */
import { type battleresultdata, outcometip } from '../../../battle/result/outcometip';
import type { Label, Node, Part } from '../../../engine';
import { intToString } from '../../../foundation/amounts';
import { AudioConfig } from '../../../foundation/audioconfig';
import { G_BATTLE_RESULT_TAB } from '../../../rules/battle';
import { C } from '../../../rules/colours';
import type { c_faceicon } from '../../../widgets/icons/c_faceicon';
import { c_icon } from '../../../widgets/icons/c_icon';
import { showDrop } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import type { boutrow } from './boutrow';
import { hasWon, SIDES, showKeeper } from './bouts';
import { onlinebattlemanager } from './onlinebattlemanager';

/** A fight of the Grand Meet is over, won or lost: its three bouts, and both scores before and after. */
export class onlinebattlewintip extends outcometip {
  node_won!: Part<Node>;
  label_won!: Part<Label>;
  label_lost!: Part<Label>;
  head!: Part<c_faceicon[]>;
  text_name!: Part<Label[]>;
  text_before!: Part<Label[]>;
  text_after!: Part<Label[]>;
  text_result!: Part<Label>;
  lv_drop!: Part<hvlistview>;
  bout!: Part<boutrow[]>;

  /**
   * The player's new score is read from the manager, which must therefore hold it before this
   * runs.
   */
  override receive(data: battleresultdata & { onlineBattleOppDB?: { score: number } }): void {
    const meet = onlinebattlemanager.instance;
    const won = data.battleResult === G_BATTLE_RESULT_TAB.Win;
    // Keys 1 and 2 are the player and the opponent; a score that isn't there counts as 0.
    const before = [1, 2].map(key => meet.getScoreList(key) ?? 0);
    // If the result brings no score for the opponent, his old one is repeated and his side shows
    // no change.
    const after = [meet.getOnlineBattleDB('score'), data.onlineBattleOppDB?.score ?? before[1]];
    this.data = data;
    this.node_won.active = this.label_won.node.active = won;
    this.label_lost.node.active = !won;
    // The layout starts with the victory's animation, so a defeat has to replace it.
    this.node_skel.path = won ? 'spine/ui_victory_2/ui_victory_2' : 'spine/ui_fail_2/ui_fail_2';
    this.enter(won ? AudioConfig.UI_ZhanDouShengLi : AudioConfig.UI_ZhanDouShiBai, 'wait');
    SIDES.forEach((side, i) => {
      showKeeper(side, this.head[i], this.text_name[i]);
      this.text_before[i].text = intToString(before[i]);
      this.text_after[i].text = intToString(after[i]);
      // Only a loss gets the colour for short: 1200 to 1185 does, while an unchanged 1200 counts
      // as a gain.
      this.text_after[i].color = after[i] < before[i] ? C.short : C.gain;
    });
    this.bout.forEach((row, bout) => {
      row.show(bout);
    });
    // Counts the bouts each side has won, the player's first: if he won bouts 0 and 2 and the
    // opponent bout 1, this reads 2 : 1.
    this.text_result.text = SIDES.map(side => this.bout.filter((_, bout) => hasWon(side, bout)).length).join(' : ');
    this.lv_drop.show(data.dropData ?? [], c_icon, showDrop);
    this.offerNext(won);
  }
}

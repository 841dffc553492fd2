/*
 * Shows what the player's present score pays, in one list for the night and one for the season.
 * `updateView` draws everything, while `showTime` runs each second and touches only the countdown,
 * so the lists aren't rebuilt for it.
 */
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { rowsOf, text } from '../../../foundation/clientdb';
import { getTimeTo24 } from '../../../foundation/timewords';
import { MEET_PAY, payOfScore } from '../../../rules/contests';
import { goodsOf } from '../../../rules/eventgoods';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { onlinebattlemanager } from './onlinebattlemanager';

/** What the player's score in the Grand Meet pays tonight, and at the end of the season. */
export class onlinebattlerewardtip extends basetip {
  text_rank!: Part<Label>;
  text_time!: Part<Label>;
  lv_reward!: Part<hvlistview[]>;
  btn_close!: Part<Button>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    this.keepDrawn(this.updateView);
    this.eachSecond(this.showTime);
  }

  private updateView(): void {
    const meet = onlinebattlemanager.instance;
    const rows = rowsOf('serverpvp');
    this.text_rank.text = `${text('rankLabel')} ${meet.getOnlineBattleDB('rank')}`;
    // The position picks the list, so the order must be that of the titles in the layout: night,
    // then season.
    [MEET_PAY.NIGHT, MEET_PAY.SEASON].forEach((kind, i) => {
      // The prizes depend on the score, not on the rank shown above. A score that no row pays for
      // gives an empty object to `goodsOf`.
      const goods = goodsOf(payOfScore(rows, kind, meet.getOnlineBattleDB('score')) ?? {}, 'reward', 'num');
      this.lv_reward[i].show(goods, rewardcell, (cell, [id, count]) => cell.setData(id, count));
    });
    // Fills in the countdown with the first drawing instead of leaving it to the next second.
    this.showTime();
  }

  private showTime(): void {
    this.text_time.text = `${text('nextRewardsIn')} ${getTimeTo24()}`;
  }
}

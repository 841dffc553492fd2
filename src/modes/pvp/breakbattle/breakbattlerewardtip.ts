/*
 * Lists the rank prizes as soon as the pop-up starts. They come from the client's own table
 * through breakbattlemanager, so no request is needed and there is no answer to wait for.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { goodsOf } from '../../../rules/eventgoods';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { fitToList } from '../../../widgets/popups/fittolist';
import { prizerow } from '../../../widgets/ranks/prizerow';
import { breakbattlemanager } from './breakbattlemanager';

/** What each rank of the Gauntlet gets at the end of the week. */
export class breakbattlerewardtip extends basetip {
  lv_reward!: Part<hvlistview>;
  btn_close!: Part<Button>;

  override start(): void {
    super.start();
    this.closeWith(this.btn_close);
    // The goods are read from the row's reward and num columns.
    this.lv_reward.show(breakbattlemanager.instance.getRankReward(), prizerow, (cell, row) => cell.show(row.desc, goodsOf(row, 'reward', 'num')));
    fitToList(this, this.lv_reward);
  }
}

/*
 * Fills the reward list of an opened pop-up from one smelting row, of which it reads only costId,
 * the key that showPossibleRewards draws from.
 */
import type { Button, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { RowOf } from '../../../foundation/clientdb';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { showPossibleRewards } from './showore';

/** What may come out of an ore. */
export class tip_openiron_rewardshow extends basetip {
  btn_close!: Part<Button>;
  sv_reward!: Part<hvlistview>;

  override receive({ costId }: RowOf<'shenbingsmelt'>): void {
    this.closeWith(this.btn_close);
    showPossibleRewards(this.sv_reward, costId);
  }
}

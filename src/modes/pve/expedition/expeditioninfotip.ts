/*
 * Previews one opposing army and starts the fight against it. receive stores the army and fills
 * the popup from it; the battle button later hands that same object to battlemanager, so receive
 * must have run before a click.
 */
import { battlemanager } from '../../../battle/battlemanager';
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { G_BATTLE_COL, G_BATTLE_TYPE_TAB } from '../../../rules/battle';
import { c_icon } from '../../../widgets/icons/c_icon';
import { rewardcell } from '../../../widgets/icons/rewardcell';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { powerLine } from '../../../widgets/ranks/rivalrow';
import type { stand } from '../pieces/stand';
import type { Opponent } from './expeditionmanager';

/** An army of the next barrier: who stands in it, and what beating it brings. */
export class expeditioninfotip extends basetip {
  btn_close!: Part<Button>;
  /** The back row, then the front row. */
  foe!: Part<stand[]>;
  text_power!: Part<Label>;
  lv_hero!: Part<hvlistview>;
  lv_reward!: Part<hvlistview>;
  btn_battle!: Part<Button>;

  /**
   * Kept whole, not just its fighters, because the battle type registered for the Expedition reads
   * barrier and sort from it when it reports a win.
   */
  private army!: Opponent;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_battle.onClick(() => battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleExpedition, this.army));
  }

  override receive(army: Opponent): void {
    this.army = army;
    // Turns a place counted from 1 into an index with the rows swapped: with a G_BATTLE_COL of 3
    // and six figures, place 1 gives 3 and place 4 gives 6 % 6 = 0.
    for (const { petID, teamPos } of army.fighters) this.foe[(teamPos - 1 + G_BATTLE_COL) % this.foe.length].show(petID);
    this.text_power.text = powerLine(army.power);
    this.lv_hero.show(army.fighters, c_icon, (icon, { petID }) => icon.setItemId(petID));
    this.lv_reward.show(army.goods, rewardcell, (cell, [id, count]) => cell.setData(id, count));
  }
}

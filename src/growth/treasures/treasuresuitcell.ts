/*
 * Draws one set of treasures as a list entry and opens the set's pop-up from its button. The list
 * hands a suit to setData, which asks treasuremanager for the set's star and passes it on to the
 * tier line.
 */
import type { Button, Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import { membersOf, reachedTiers } from '../../rules/treasures';
import { showMembers, type treasurecell } from './treasurecell';
import { treasuremanager } from './treasuremanager';
import type { treasuretier } from './treasuretier';

/** A set in the list: its members, and the best tier that it has reached. */
export class treasuresuitcell extends basecomponent {
  text_name!: Part<Label>;
  btn_suit!: Part<Button>;
  member!: Part<treasurecell[]>;
  tier!: Part<treasuretier>;

  private _cfgData!: RowOf<'treasuresuit'>;

  override onLoad(): void {
    super.onLoad();
    // The suit is read at the click, not here, because none has been set yet when the cell loads.
    this.btn_suit.onClick(() => tipsmanager.instance.showTreasureSuitTip(this._cfgData));
  }

  setData(suit: RowOf<'treasuresuit'>): void {
    const star = treasuremanager.instance.getActiveStarBySuitID(suit.ID);
    this._cfgData = suit;
    this.text_name.text = suit.suitName;
    showMembers(this.member, membersOf(suit));
    // Takes the last tier reached: of [1, 2] it shows 2. With none reached it shows tier 1, as the
    // first goal.
    this.tier.show(suit, reachedTiers(suit, star).at(-1) ?? 1, star);
  }
}

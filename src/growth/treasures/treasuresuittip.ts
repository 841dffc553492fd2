/*
 * Shows one set in full: members, present star, description and every tier, each marked as reached
 * or not. The suit comes in through receive, and showSuit takes the star from treasuremanager
 * whenever it draws.
 */
import type { Button, Label, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import type { RowOf } from '../../foundation/clientdb';
import { membersOf, TIERS } from '../../rules/treasures';
import type { starrow } from '../pieces/starrow';
import { showMembers, type treasurecell } from './treasurecell';
import { treasuremanager } from './treasuremanager';
import type { treasuretier } from './treasuretier';

/** A set of treasures with all its tiers. */
export class treasuresuittip extends basetip {
  text_title!: Part<Label>;
  btn_close!: Part<Button>;
  member!: Part<treasurecell[]>;
  stars!: Part<starrow>;
  tier!: Part<treasuretier[]>;
  text_desc!: Part<Label>;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
  }

  override receive(suit: RowOf<'treasuresuit'>): void {
    // The closure holds on to the suit, so a redraw needs no argument.
    this.keepDrawn(() => this.showSuit(suit));
  }

  private showSuit(suit: RowOf<'treasuresuit'>): void {
    const star = treasuremanager.instance.getActiveStarBySuitID(suit.ID);
    this.text_title.text = suit.suitName;
    this.text_desc.text = suit.suitDesc;
    showMembers(this.member, membersOf(suit), true);
    this.stars.show(star);
    // Tiers count from 1 and the parts from 0, hence the - 1. Each number in TIERS needs a line in
    // the layout, which has three.
    for (const tier of TIERS) this.tier[tier - 1].show(suit, tier, star);
  }
}

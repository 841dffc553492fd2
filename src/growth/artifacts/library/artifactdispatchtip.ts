/*
 * Lets the player pick one hero for a slot and hands the pick back through the caller's callback.
 * receive wires buttons and tabs to the request; updateView filters the free heroes and fills the
 * grid. Tapping a hero or a tab changes choice or camp and redraws, and the caller hears nothing
 * until ok or close.
 */
import type { Button, Node, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import type { petdata } from '../../../heroes/petdata';
import { type camptabs, ofCamp } from '../../../heroes/pieces/camptabs';
import { qualitiesAsked } from '../../../rules/library';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { thingcell } from '../../pieces/thingcell';
import { freeHeroes } from './explorers';

export interface DispatchParams {
  /** A row of activetaskcondition. */
  condition: object;
  /** The slot being chosen for, from 0. */
  index: number;
  /** The heroes who are chosen so far, by slot. */
  choose: readonly (petdata | undefined)[];
  /** Receives the chosen hero; without one, the slot is emptied. */
  callback(hero?: petdata): void;
}

/** Chooses the hero for one slot of an exploration. */
export class artifactdispatchtip extends basetip {
  btn_close!: Part<Button>;
  tabs!: Part<camptabs>;
  grid!: Part<hvlistview>;
  node_none!: Part<Node>;
  btn_ok!: Part<Button>;

  private asked!: DispatchParams;
  private choice?: petdata;
  private camp = 0;

  override receive(asked: DispatchParams): void {
    const { index, choose, callback } = (this.asked = asked);
    const answer = (hero?: petdata) => {
      callback(hero);
      this.hide();
    };
    // Starts from the hero already in the slot, so ok without a tap keeps him if he is still a
    // candidate.
    this.choice = choose[index];
    // Closing answers without a hero, so it empties the slot too.
    this.btn_close.onClick(() => answer());
    this.btn_ok.onClick(() => answer(this.choice));
    this.tabs.onChoose(camp => {
      this.camp = camp;
      this.redraw();
    });
    this.tabs.show(0);
    this.keepDrawn(this.updateView);
  }

  updateView(): void {
    const { condition, index, choose } = this.asked;
    // The lowest quality asked is enough to be listed: with 3 and 5 asked, a hero of 4 appears. An
    // empty list gives Infinity, and nobody passes.
    const least = Math.min(...qualitiesAsked(condition).map(({ quality }) => quality));
    // Heroes in other slots are left out; the one in this slot stays on offer.
    const candidates = freeHeroes().filter(hero => hero.getQuality() >= least && (hero === choose[index] || !choose.includes(hero)));
    // Tested before the camp filter, so changing tabs does not lose the choice.
    if (this.choice && !candidates.includes(this.choice)) this.choice = undefined;
    const shown = ofCamp(candidates, this.camp);
    this.node_none.active = !shown.length;
    this.grid.show(shown, thingcell, (cell, hero) =>
      cell.show(hero, { isChosen: hero === this.choice }, () => {
        this.choice = hero;
        this.redraw();
      }),
    );
  }
}

/*
 * Shows one candidate hero as a row and reports a press on its button as an event. setData stores
 * the pick, hero and slot together; the click handler is set once in onLoad and reads that field
 * at the press, so a row that is filled again reports its newest hero.
 */
import type { Button, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { text } from '../../../foundation/clientdb';
import { NET_EVT } from '../../../foundation/eventdef';
import { emit } from '../../../foundation/eventmanager';
import type { herosummary } from '../../../heroes/pieces/herosummary';
import type { dispatchcandidate } from '../bountymanager';
import type { HeroPick } from './bountyselectpettip';

/** A hero who could go with a cart, unless he is with one already. */
export class bountyselectpetcell extends basecomponent {
  summary!: Part<herosummary>;
  btn_choose!: Part<Button>;

  private pick?: HeroPick;

  override onLoad(): void {
    super.onLoad();
    this.btn_choose.onClick(() => emit(NET_EVT.BOUNTY_CHOOSE_PET, this.pick));
  }

  setData({ hero, isUsed }: dispatchcandidate, slot: number): void {
    this.pick = { chooseID: hero.getBaseID(), index: slot };
    this.summary.showBorn(hero);
    this.summary.icon.showGot(isUsed);
    this.btn_choose.text = text(isUsed ? 'escortHeroBusy' : 'chooseEscortHero');
    // A hero who is with a cart stays in the list, but his button can't be pressed.
    this.btn_choose.interactable = !isUsed;
  }
}

import { NET_EVT } from '../../../foundation/eventdef';
import { petmanager } from '../../../heroes/petmanager';
import { herochooser } from '../../../heroes/pieces/herochooser';
import { bountymanager, type dispatchcandidate } from '../bountymanager';
import { bountyselectpetcell } from './bountyselectpetcell';

export interface pickerparams {
  /** The kind of the hero in the slot, or 0. */
  petID: number;
  chooseList: readonly number[];
  /** The slot, from 1. */
  idx: number;
}
/** What BOUNTY_CHOOSE_PET says: a kind, and the slot. */
export interface heropick {
  chooseID: number;
  index: number;
}

/** Chooses the hero for one slot of a cart's team. */
export class bountyselectpettip extends herochooser {
  private candidates: dispatchcandidate[] = [];
  private slot = 0;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.BOUNTY_CHOOSE_PET, () => this.hide());
  }

  override receive({ petID, chooseList, idx }: pickerparams): void {
    const current = petmanager.instance.getPetByTypeID(petID);
    this.candidates = bountymanager.instance.getDispatchPetList(chooseList);
    this.slot = idx;
    this.showChoice(!!current);
    if (current) this.node_petInfo.showBorn(current);
  }

  protected showCamp(camp: number): void {
    const shown = this.candidates.filter(({ hero }) => !camp || hero.getBase().camp === camp);
    this.list.show(shown, bountyselectpetcell, (cell, candidate) => cell.setData(candidate, this.slot));
  }
}

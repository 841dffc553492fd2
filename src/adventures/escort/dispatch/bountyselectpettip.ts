import { NET_EVT } from '../../../foundation/eventdef';
import { petmanager } from '../../../heroes/petmanager';
import { herochooser } from '../../../heroes/pieces/herochooser';
import { bountymanager } from '../bountymanager';
import { bountyselectpetcell } from './bountyselectpetcell';

export interface PickerParams {
  /** The kind of the hero in the slot, or 0. */
  petID: number;
  chooseList: readonly number[];
  /** The slot, from 1. */
  idx: number;
}
/** What BOUNTY_CHOOSE_PET says: a kind, and the slot. */
export interface HeroPick {
  chooseID: number;
  index: number;
}

/** Chooses the hero for one slot of a cart's team. */
export class bountyselectpettip extends herochooser {
  private params!: PickerParams;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.BOUNTY_CHOOSE_PET, () => this.hide());
  }

  override receive(params: PickerParams): void {
    const current = petmanager.instance.getPetByTypeID(params.petID);
    this.params = params;
    this.showChoice(!!current);
    if (current) this.node_petInfo.showBorn(current);
  }

  protected showCamp(camp: number): void {
    const { chooseList, idx } = this.params;
    const shown = bountymanager.instance.getDispatchPetList(chooseList).filter(({ hero }) => !camp || hero.getBase().camp === camp);
    this.list.show(shown, bountyselectpetcell, (cell, candidate) => cell.setData(candidate, idx));
  }
}

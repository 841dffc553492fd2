// Chooses the hero for one slot of an escort: who stands there now, and who could.
import type { Button, Label, Part } from '../../../engine';
import { basetip } from '../../../foundation/basetip';
import { NET_EVT } from '../../../foundation/eventdef';
import { petmanager } from '../../../heroes/petmanager';
import type { camptabs } from '../../../heroes/pieces/camptabs';
import type { herosummary } from '../../../heroes/pieces/herosummary';
import type { hvlistview } from '../../../widgets/lists/hvlistview';
import { bountymanager, type dispatchcandidate } from '../bountymanager';
import { bountyselectpetcell } from './bountyselectpetcell';

export interface pickerparams {
  /** The kind who stands in the slot, or 0. */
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

export class bountyselectpettip extends basetip {
  returnBtn!: Part<Button>;
  tabs!: Part<camptabs>;
  node_petInfo!: Part<herosummary>;
  text_no!: Part<Label>;
  list!: Part<hvlistview>;

  private candidates: dispatchcandidate[] = [];
  private slot = 0;

  protected override _isCanTouchMask = false;
  protected override _isAnim = false;

  override onLoad(): void {
    super.onLoad();
    this.addEvt(NET_EVT.BOUNTY_CHOOSE_PET, () => this.hide());
    this.tabs.onChoose(camp => this.showCamp(camp));
    this.returnBtn.onClick(() => {
      petmanager.instance.setPetSelRecord(false);
      this.close();
    });
  }

  override receive({ petID, chooseList, idx }: pickerparams): void {
    const current = petmanager.instance.getPetByTypeID(petID);
    this.candidates = bountymanager.instance.getDispatchPetList(chooseList);
    this.slot = idx;
    this.node_petInfo.node.active = !!current;
    this.text_no.node.active = !current;
    if (current) this.node_petInfo.showBorn(current);
    this.tabs.show(0);
    this.showCamp(0);
  }

  private showCamp(camp: number): void {
    const shown = this.candidates.filter(({ hero }) => !camp || hero.getBase().camp === camp);
    this.list.show(shown, bountyselectpetcell, (cell, candidate) => cell.setData(candidate, this.slot), true);
  }
}

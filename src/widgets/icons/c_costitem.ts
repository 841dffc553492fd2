import type { Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import type { costentry } from '../../foundation/clientdb';
import { C } from '../../rules/colours';
import type { c_icon } from './c_icon';

/** have: shown instead of what the player owns. showName: what an empty place is called. */
export interface ShownCost extends costentry {
  have?: number;
  showName?: string;
}

/** What something costs, with what the player has of it: this.cost.setData({ itemId: 43001, need: 20 }). */
export class c_costitem extends basecomponent {
  icon_ts!: Part<c_icon>;
  text_name!: Part<Label>;
  text_have!: Part<Label>;
  text_need!: Part<Label>;

  private cost: ShownCost | null = null;

  override onLoad(): void {
    super.onLoad();
    if (!this.cost) this.updateUI();
  }

  setData(cost: ShownCost | null): void {
    this.cost = cost;
    this.updateUI();
  }

  /** Redraws the cost with what the player has now. */
  updateUI(): void {
    if (!this.cost) {
      for (const label of [this.text_name, this.text_have, this.text_need]) label.text = '???';
      return;
    }
    const record = this.icon_ts.setItemId(this.cost.itemId);
    this.text_name.text = record?.getBase()?.name ?? '???';
    this.showCounts(this.cost.have ?? record?.getCount?.() ?? 0);
  }

  /** An empty place for a thing that the player is to choose. */
  showAdd(cost: ShownCost): void {
    this.cost = cost;
    this.icon_ts.showAdd();
    this.text_name.text = cost.showName || '???';
    this.showCounts(cost.have ?? 0);
  }

  private showCounts(have: number): void {
    const { need } = this.cost!;
    this.text_have.text = intToString(have);
    this.text_have.color = have < need ? C.short : C.gain;
    this.text_need.text = `/ ${intToString(need)}`;
  }

  /** Sets what a tap on the icon does; without a callback it opens the object's details. */
  setCallBack(callback?: (() => void) | null): void {
    this.icon_ts.enableIconClick(callback && (() => callback()));
  }
  setSelect(isChosen: boolean): void {
    this.icon_ts.setChecked(isChosen);
  }
}

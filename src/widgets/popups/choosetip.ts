import type { Button, Part } from '../../engine';
import { basetip } from '../../foundation/basetip';
import { c_rewarditem } from '../icons/c_rewarditem';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

interface Choice {
  id?: number;
  count?: number;
}

/** The pop-up for choosing one reward out of a short list. The callback gets its place in the list, from 1 on. */
export class choosetip extends basetip {
  lv_item!: Part<hvlistview>;
  btn_ok!: Part<Button>;
  btn_close!: Part<Button>;

  private choices: { choice: Required<Choice>; place: number }[] = [];
  private chosen = 0;
  private func?: (place: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      if (this.chosen) this.func?.(this.chosen);
      this.close();
    });
  }

  override receive({ data, func }: { data: readonly Choice[]; func?: (place: number) => void }): void {
    this.func = func;
    // a thing without id or count can't be given
    this.choices = data.flatMap(({ id, count }, i) => (id && count ? [{ choice: { id, count }, place: i + 1 }] : []));
    this.choose(this.choices[0]?.place ?? 0);
    fitToList(this, this.lv_item);
  }

  private choose(place: number): void {
    this.chosen = place;
    this.lv_item.show(this.choices, c_rewarditem, (cell, { choice, place }) => {
      cell.setItem(choice.id, choice.count);
      cell.setSelState(place === this.chosen);
      cell.setCallBack(() => this.choose(place));
    });
  }
}

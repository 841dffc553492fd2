import type { Button, Part } from '../../engine';
import { audiomanager } from '../../foundation/audiomanager';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { c_rewarditem } from '../icons/c_rewarditem';
import type { countpicker } from '../lists/countpicker';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

/** Boxes that let the player choose: which reward, and how many boxes. */
export class onekeychoosetip extends basetip {
  lv_item!: Part<hvlistview>;
  count!: Part<countpicker>;
  btn_close!: Part<Button>;
  btn_ok!: Part<Button>;

  private choices: { id: number; num: number }[] = [];
  private chosen?: number;
  private func?: (index: number, count: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      this.func?.(
        Math.max(
          0,
          this.choices.findIndex(({ id }) => id === this.chosen),
        ),
        this.count.value,
      );
      audiomanager.instance.palyButtonEffect();
      this.close();
    });
  }

  override receive({ data, func }: { data: iconrecord; func?: (index: number, count: number) => void }): void {
    const { previewShowIcon: ids = [], previewShowCount: counts = [] }: { previewShowIcon?: number[]; previewShowCount?: number[] } = data.getBase();
    this.func = func;
    this.choices = ids.map((id, i) => ({ id, num: counts[i] ?? 0 })).filter(({ id, num }) => id > 0 && num > 0);
    this.count.setLimit(data.getCount?.() ?? 1);
    this.choose(ids[1]);
    fitToList(this, this.lv_item);
  }

  private choose(id?: number): void {
    this.chosen = id;
    this.lv_item.show(this.choices, c_rewarditem, (cell, choice) => {
      cell.setItem(choice.id, choice.num);
      cell.setSelState(choice.id === this.chosen);
      cell.setCallBack(chosen => this.choose(chosen));
    });
  }
}

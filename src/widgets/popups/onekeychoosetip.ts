/*
 * Lets the player pick one reward of a choice box and the number of boxes to open. receive turns
 * the box's two parallel lists into choices and marks one, a touch on a cell moves the mark, and
 * btn_ok hands place and number to the callback. Unlike in choosetip, places count from 0.
 */
import type { Button, Part } from '../../engine';
import type { iconrecord } from '../../foundation/basedata';
import { basetip } from '../../foundation/basetip';
import { c_rewarditem } from '../icons/c_rewarditem';
import type { countpicker } from '../lists/countpicker';
import type { hvlistview } from '../lists/hvlistview';
import { fitToList } from './fittolist';

/** The place of the reward that is chosen at first. */
const SECOND = 1;

/** The pop-up for opening choice boxes: which reward, and how many boxes. */
export class onekeychoosetip extends basetip {
  lv_item!: Part<hvlistview>;
  count!: Part<countpicker>;
  btn_close!: Part<Button>;
  btn_ok!: Part<Button>;

  /** The rewards to choose from; place is the position in the box's list. */
  private choices: { id: number; num: number; place: number }[] = [];
  /**
   * A place in the box's list, not an index into choices. Undefined while no reward is marked.
   */
  private chosen?: number;
  private func?: (index: number, count: number) => void;

  override onLoad(): void {
    super.onLoad();
    this.closeWith(this.btn_close);
    this.btn_ok.onClick(() => {
      // If none is marked, the first of the choices is taken.
      this.func?.(this.chosen ?? this.choices[0]?.place ?? 0, this.count.value);
      this.close();
    });
  }

  /**
   * Without most, the limit is the number of boxes that the record counts, or 1 if it has no
   * getCount.
   */
  override receive({ data, func, most = data.getCount?.() ?? 1 }: { data: iconrecord; func?: (index: number, count: number) => void; most?: number }): void {
    const { previewShowIcon: ids = [], previewShowCount: counts = [] }: { previewShowIcon?: number[]; previewShowCount?: number[] } = data.getBase();
    this.func = func;
    // The place is noted before filtering, so it still fits the box's own list: ids 5, 0, 7 with
    // counts 1, 1, 2 leave places 0 and 2. An id without a count gets 0 and drops out.
    this.choices = ids.map((id, place) => ({ id, num: counts[place] ?? 0, place })).filter(({ id, num }) => id > 0 && num > 0);
    this.count.setLimit(most);
    // Undefined if the second reward was filtered out; then no cell is marked at first.
    this.choose(this.choices.find(({ place }) => place === SECOND)?.place);
    fitToList(this, this.lv_item);
  }

  /**
   * Shows the whole list again, so that the mark leaves the old cell as well as reaching the new
   * one.
   */
  private choose(place?: number): void {
    this.chosen = place;
    this.lv_item.show(this.choices, c_rewarditem, (cell, choice) => {
      cell.setItem(choice.id, choice.num);
      cell.setSelState(choice.place === this.chosen);
      cell.setCallBack(() => this.choose(choice.place));
    });
  }
}

/*
 * Shows a reward as an icon with its count and its name; the name is emptied when the id has no
 * record.
 */
import type { Label, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_icon } from './c_icon';

/** A reward with its name beside it. */
export class rewarditem extends basecomponent {
  c_icon!: Part<c_icon>;
  text_name!: Part<Label>;

  setData(id: number, count: number): void {
    const record = this.c_icon.setItemId(id);
    this.c_icon.setCount(count);
    this.text_name.text = record?.getBase()?.name ?? '';
  }
}

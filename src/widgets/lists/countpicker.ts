import type { Button, Label, Part } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import { clamp } from '../../rules/maths';

/** How many of something: buttons change the number, which stays between one and the limit. */
export class countpicker extends basecomponent {
  text_count!: Part<Label>;
  btn_less10!: Part<Button>;
  btn_less!: Part<Button>;
  btn_more!: Part<Button>;
  btn_more10!: Part<Button>;

  hasBigSteps = true;
  private count = 1;
  private limit = 1;
  private changed?: (count: number) => void;

  override onLoad(): void {
    super.onLoad();
    for (const [button, step] of [
      [this.btn_less10, -10],
      [this.btn_less, -1],
      [this.btn_more, 1],
      [this.btn_more10, 10],
    ] as const) {
      if (Math.abs(step) > 1) button.node.active = this.hasBigSteps;
      button.onClick(() => (this.value = this.count + step));
    }
  }

  get value(): number {
    return this.count;
  }
  set value(count: number) {
    this.count = clamp(count, 1, this.limit);
    this.text_count.text = intToString(this.count);
    this.changed?.(this.count);
  }

  /** Sets the highest count; onChange is called with every count, the first one at once. */
  setLimit(limit: number, onChange?: (count: number) => void): void {
    this.limit = Math.max(1, limit);
    if (onChange) this.changed = onChange;
    this.value = this.count;
  }
  toLimit(): void {
    this.value = this.limit;
  }
}

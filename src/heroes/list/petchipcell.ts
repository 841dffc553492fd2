/*
 * Shows how far a record's count has come towards the number needed, as a bar, as figures and as a
 * sign once it is reached; taps on the icon go to the caller's function.
 */
import type { Label, Part, ProgressBar, Sprite } from '../../engine';
import { intToString } from '../../foundation/amounts';
import { basecomponent } from '../../foundation/basecomponent';
import type { iconrecord } from '../../foundation/basedata';
import type { c_icon } from '../../widgets/icons/c_icon';

/** A row with the shards of one hero, and how many are needed. */
export class petchipcell extends basecomponent {
  icon!: Part<c_icon>;
  label_name!: Part<Label>;
  bar!: Part<ProgressBar>;
  label_num!: Part<Label>;
  node_ready!: Part<Sprite>;

  show(record: iconrecord, need: number, touch: () => void): void {
    const count = record.getCount?.() ?? 0;
    this.icon.setItem(record);
    this.icon.enableIconClick(touch);
    this.label_name.text = record.getBase().name;
    // Capped at a full bar: 30 of 50 gives 0.6, 80 of 50 gives 1. A need of 0 leaves it empty and
    // avoids dividing by zero.
    this.bar.progress = need ? Math.min(1, count / need) : 0;
    this.label_num.text = `${intToString(count)}/${need}`;
    this.node_ready.node.active = count >= need;
  }
}

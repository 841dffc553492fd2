import type { Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { gangqidata } from './gangqidata';

/** One of the five places of a merge: with a Current and its name, or with the sign that one fits in. */
export class mergeplace extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;

  show(current: gangqidata | undefined, touch: () => void): void {
    if (current) this.icon.setItem(current);
    else this.icon.showAdd();
    this.icon.enableIconClick(touch);
    this.text_name.text = current?.base.name ?? '';
  }
}

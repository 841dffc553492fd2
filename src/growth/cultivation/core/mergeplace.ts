import type { Label, Part } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { c_icon } from '../../../widgets/icons/c_icon';
import type { gangqidata } from './gangqidata';

/** One of the five places of a merge: empty, or with a Current and its name. */
export class mergeplace extends basecomponent {
  icon!: Part<c_icon>;
  text_name!: Part<Label>;

  show(current: gangqidata | undefined, touch: () => void): void {
    this.icon.node.active = !!current;
    this.icon.setItem(current);
    this.icon.enableIconClick(touch);
    this.text_name.text = current?.base.name ?? '';
  }
}

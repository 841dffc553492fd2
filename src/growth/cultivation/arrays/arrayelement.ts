/*
 * Shows the state of one element and reports touches on its icon. It keeps nothing itself: the
 * owner says which element is chosen and must call show again after a change.
 */
import type { Label, Part, ProgressBar } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { countOf } from '../../../foundation/clientdb';
import type { c_icon } from '../../../widgets/icons/c_icon';
import { attrText } from '../../pieces/attrlines';
import type { ElementState } from './zhenfamanager';

/** One element of a Formation's next level: its Essence, how full it is, what it gives. */
export class arrayelement extends basecomponent {
  icon!: Part<c_icon>;
  bar!: Part<ProgressBar>;
  text_count!: Part<Label>;
  text_attr!: Part<Label>;

  show(element: ElementState, isChosen: boolean, choose: () => void): void {
    const { item, count, need } = element;
    this.icon.setItemId(item);
    // This is how many the player owns; the bar below shows how many the level has already taken.
    this.icon.setCount(countOf(item));
    this.icon.setAniChecked(isChosen);
    this.icon.enableIconClick(choose);
    // With 3 of 12 the bar stands at 0.25 and the text reads 3/12.
    this.bar.progress = count / need;
    this.text_count.text = `${count}/${need}`;
    this.text_attr.text = attrText(element);
  }
}

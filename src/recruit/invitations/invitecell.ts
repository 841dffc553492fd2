import type { Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_icon } from '../../widgets/icons/c_icon';

const NAMED = 2;

/** Somebody who could come; a seal on whoever has the chosen seat. A touch tells about him, unless it chooses him. */
export class invitecell extends basecomponent {
  icon!: Part<c_icon>;
  img_in!: Part<Node>;

  setData(kind: number, isHere = false, choose?: () => void): void {
    this.icon.setItemId(kind);
    this.icon.showNameBottom(NAMED);
    this.icon.enableIconClick(choose);
    this.img_in.active = isHere;
  }
}

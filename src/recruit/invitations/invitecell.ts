import type { Node, Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_icon } from '../../widgets/icons/c_icon';

const NAMED = 2;

/** A hero who can be invited; a seal marks the one on the chosen seat. A tap opens his details, unless it chooses him. */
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

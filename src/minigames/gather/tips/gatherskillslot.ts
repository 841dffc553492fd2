import type { Label, Node, Part, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';

/** The icon of a skill on a round ground, perhaps with a level. */
export class gatherskillslot extends basecomponent {
  img_icon!: Part<Sprite>;
  text_level!: Part<Label>;
  /** The light of the wheel. */
  selected!: Part<Node>;

  /** Shows a skill's icon; without a picture the slot is empty. */
  show(picture = '', level?: number): void {
    this.img_icon.node.active = !!picture;
    if (picture) this.img_icon.path = picture;
    this.text_level.text = level ? String(level) : '';
  }
}

import type { Label, Part, RichText } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { starrow } from '../../pieces/starrow';

/** A few lines about a keepsake, behind a heading and the stars that they need. */
export class keepsakenote extends basecomponent {
  stars!: Part<starrow>;
  text_head!: Part<Label>;
  text_desc!: Part<RichText>;

  show(head: string, words: string, stars: number): void {
    this.stars.show(stars);
    this.text_head.text = head;
    this.text_desc.text = words;
  }
}

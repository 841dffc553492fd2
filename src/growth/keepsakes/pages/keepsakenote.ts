import type { Label, Part, RichText } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { starrow } from '../../pieces/starrow';

/** A few lines about a keepsake, behind the stars that they need or a word. */
export class keepsakenote extends basecomponent {
  stars!: Part<starrow>;
  text_head!: Part<Label>;
  text_desc!: Part<RichText>;

  show(head: number | string, words: string): void {
    this.stars.show(typeof head === 'number' ? head : 0);
    this.text_head.text = typeof head === 'string' ? head : '';
    this.text_desc.text = words;
  }
}

import type { Label, Part, RichText, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import type { starrow } from '../../pieces/starrow';

/** The least height, for heading and stars, and what the sheet is taller than its lines. */
const [LEAST, RIM] = [72, 19];

/** A few lines about a keepsake, behind a heading and the stars that they need. */
export class keepsakenote extends basecomponent {
  sheet!: Part<Sprite>;
  stars!: Part<starrow>;
  text_head!: Part<Label>;
  text_desc!: Part<RichText>;

  show(head: string, words: string, stars: number): void {
    this.stars.show(stars);
    this.text_head.text = head;
    this.text_desc.text = words;
  }

  /** Makes the sheet as tall as its lines need, and returns by how much it is lower than before. */
  fit(): number {
    const sheet = this.sheet.node;
    const lower = sheet.height - Math.max(LEAST, this.text_desc.node.height + RIM);
    sheet.height -= lower;
    return lower;
  }
}

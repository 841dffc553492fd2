/*
 * Sizes and arranges one section of a help page around its words. setData fills in the texts
 * first, because the height of the content decides all the rest, and then places everything
 * downwards from the paper's upper edge.
 */
import type { Label, Part, RichText, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

const EDGE = 18;
const TITLE = 44;

/** A section of the rules, as high as its words need. */
export class helpcell extends basecomponent {
  img_bg!: Part<Sprite>;
  text_title!: Part<Label>;
  text_content!: Part<RichText>;

  setData(title: string, content: string): void {
    this.text_title.text = title;
    this.text_content.text = content;
    // With a title and a content 100 high, above is 62, the paper 180 and the cell 190; without a
    // title they are 18, 136 and 146.
    const above = EDGE + (title ? TITLE : 0);
    const height = above + this.text_content.node.height + EDGE;
    // The 10 left below the paper separate the sections, as the list itself has no gap.
    this.node.height = height + 10;
    this.img_bg.node.height = height;
    this.img_bg.node.y = 5;
    const top = 5 + height / 2;
    this.text_title.node.y = top - EDGE - TITLE / 2 + 4;
    this.text_content.node.y = top - above;
  }
}

/*
 * Fills a section and fits its height to the lines, whose text must be set before their height is
 * read.
 */
import type { Label, Part, RichText, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';

const HEAD = 52;
const FOOT = 18;

/** A titled section of the gear's details, as high as its lines need. */
export class equipinfosection extends basecomponent {
  img_bg!: Part<Sprite>;
  text_title!: Part<Label>;
  text_lines!: Part<RichText>;

  setData(title: string, lines: readonly string[]): void {
    this.text_title.text = title;
    this.text_lines.text = lines.join('<br/>');
    const height = HEAD + this.text_lines.node.height + FOOT;
    this.node.height = height;
    this.img_bg.node.height = height;
    this.text_title.node.y = height / 2 - HEAD / 2;
    this.text_lines.node.y = height / 2 - HEAD;
  }
}

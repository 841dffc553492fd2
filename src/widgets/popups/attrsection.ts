/*
 * Draws a titled block whose height follows from the number of its attributes. setData sizes the
 * ground, places title and holder from the upper edge, then clones node_attr once for each
 * attribute.
 */
import type { Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';
import { labelOf } from '../icons/iconparts';

const HEAD = 62;
const ROW = 42;

/** A titled block of attributes, two in a line. */
export class attrsection extends basecomponent {
  img_bg!: Part<Sprite>;
  label_title!: Part<Label>;
  node_attrs!: Part<Node>;
  node_attr!: Part<Node>;

  setData(title: string, attributes: readonly { type: number; title: string; value: string }[]): void {
    // An odd last entry takes a whole row. Ten attributes give 62 + 5 * 42 + 14 = 286; seven give
    // 62 + 4 * 42 + 14 = 244.
    const height = HEAD + Math.ceil(attributes.length / 2) * ROW + 14;
    this.node.height = height + 10;
    this.img_bg.node.height = height;
    this.label_title.text = title;
    this.label_title.node.y = height / 2 - HEAD / 2;
    // The centre of the first row, measured from the middle of the block: for a height of 286 it
    // is 143 - 62 - 21 = 60.
    this.node_attrs.y = height / 2 - HEAD - ROW / 2;
    // Clears the entries of an earlier call; otherwise they would pile up when a cell is filled
    // again.
    this.node_attrs.destroyAllChildren();
    attributes.forEach(({ type, title, value }, i) => {
      const cell = this.node_attr.clone();
      // The pattern is inactive, and so is its clone until this line.
      cell.active = true;
      // Fills line by line: entry 3 stands at x 284, y -42, the right place of the second row.
      cell.setPosition((i % 2) * 284, -Math.floor(i / 2) * ROW);
      replaceSpriteFrame(cell.child('img_icon')!, uihelper.instance.getPetAttrImg(type));
      labelOf(cell, 'label_title').text = title;
      labelOf(cell, 'label_value').text = value;
      this.node_attrs.addChild(cell);
    });
  }
}

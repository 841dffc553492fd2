import type { Part, RichText, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';

/** A row with a question and its answer, as high as their text needs. */
export class strongcell2 extends basecomponent {
  img_bg!: Part<Sprite>;
  text!: Part<RichText>;

  setData({ question, answer }: RowOf<'howtostrong'>) {
    this.text.text = `<color=#4C3A17><b>${question}</b><br/><br/>${answer}</color>`;
    const { height } = this.text.node;
    this.node.height = height + 50;
    this.img_bg.node.height = height + 50;
    this.text.node.y = height / 2;
  }
}

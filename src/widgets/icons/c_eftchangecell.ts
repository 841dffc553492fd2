import type { Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { clientdb } from '../../foundation/clientdb';
import { replaceSpriteFrame } from '../../foundation/hvuitool';
import { uihelper } from '../../foundation/uihelper';

/** An attribute before (cur) and after (next) an upgrade; without next it doesn't change. */
export interface AttrGrowth {
  type: number;
  cur?: number;
  next?: number;
  curcolor?: string;
  nextcolor?: string;
}

/** A row that shows an attribute's value now and after the next upgrade. */
export class c_eftchangecell extends basecomponent {
  img_bg!: Part<Sprite>;
  img_type!: Part<Sprite>;
  node_pre!: Part<Node>;
  text_type!: Part<Label>;
  text_cur!: Part<Label>;
  img_arrow!: Part<Sprite>;
  text_next!: Part<Label>;

  setData({ type, cur = 0, next, curcolor, nextcolor }: AttrGrowth): void {
    const write = (value: number) => clientdb.instance.getAttrChangeStr(type, value);
    this.setShowData(type, write(cur), write(next || cur));
    if (curcolor) this.text_type.color = this.text_cur.color = curcolor;
    if (nextcolor) this.text_next.color = nextcolor;
  }

  /** Shows an attribute with values that are already formatted. */
  setShowData(type: number, cur: string, next: string): void {
    replaceSpriteFrame(this.img_type.node, uihelper.instance.getPetAttrImg(type));
    this.text_type.text = `${clientdb.instance.getEffectTypeStr(type) ?? ''}:`;
    this.text_cur.text = cur;
    this.text_next.text = next;
  }

  /** At the highest level the value stands alone, in the middle. */
  setMax(isMax: boolean): void {
    this.img_arrow.node.active = !isMax;
    if (isMax) this.text_next.text = '';
    this.node_pre.x = isMax ? -180 : -258;
  }

  setBgShow(isShown: boolean): void {
    this.img_bg.node.active = isShown;
  }
}

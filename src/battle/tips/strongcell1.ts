// A recommended team; it opens to say who makes it work, and why.
import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { RowOf } from '../../foundation/clientdb';
import { tipsmanager } from '../../foundation/tipsmanager';
import type { c_icon } from '../../widgets/icons/c_icon';

const CLOSED = 170;

/**
 * Splits a description into heading, key heroes, heading, reason. Each part follows a colour tag; the second and the fourth have two more characters around
 * them.
 */
function partsOf(desc: string): string[] {
  const pieces = desc.split('color');
  const cut = (n: number, skip = 0, drop = 0) => {
    const piece = pieces[n] ?? '';
    return piece.slice(piece.indexOf('>') + 1 + skip, Math.max(0, piece.indexOf('<') - drop));
  };
  return [cut(2), cut(3, 2, 1), cut(4), cut(5, 2)];
}

export class strongcell1 extends basecomponent {
  img_bg!: Part<Sprite>;
  node_main!: Part<Node>;
  node_detail!: Part<Node>;
  text_title!: Part<Label>;
  text_core!: Part<Label>;
  text_heroes!: Part<Label>;
  text_reason!: Part<Label>;
  text_why!: Part<Label>;
  btn_look!: Part<Button>;
  hero!: Part<c_icon[]>;

  private isOpen = false;
  private callback?: () => void;

  override onLoad() {
    super.onLoad();
    this.btn_look.onClick(() => {
      this.isOpen = !this.isOpen;
      this.fit();
      this.callback?.();
    });
  }

  /** Sets the callback for whenever the cell opens or closes. */
  setTouchEvt(callback: () => void) {
    this.callback = callback;
  }

  setData(row: RowOf<'recommendhero'>) {
    for (const [i, icon] of this.hero.entries()) {
      const id = Number(row[`hero${i + 1}` as keyof typeof row]) || 0;
      icon.node.active = id > 0;
      if (!id) continue;
      icon.setItemId(id);
      icon.enableIconClick(() => tipsmanager.instance.showGeniusHandbookInfoTip(id));
    }
    this.text_title.text = row.title;
    [this.text_core.text, this.text_heroes.text, this.text_reason.text, this.text_why.text] = partsOf(row.desc);
    this.fit();
  }

  private fit() {
    const more = this.isOpen ? this.text_why.node.height + 90 : 0;
    this.node_detail.active = this.isOpen;
    this.node.height = this.img_bg.node.height = CLOSED + more;
    this.node_main.y = more / 2;
    this.node_detail.y = more / 2 - CLOSED / 2;
    this.btn_look.node.scaleY = this.isOpen ? -1 : 1;
  }
}

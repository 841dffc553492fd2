import { Node } from '../../engine';
import type { hvlistview } from './hvlistview';

export interface Size {
  width: number;
  height: number;
}

/** One place in a list. What it shows stands in its content and is filled anew for every index that the place takes over. */
export class hvlistitem extends Node {
  itemIdx = -1;
  private shown: Node | null = null;
  private list: hvlistview | null = null;

  get content(): Node | null {
    return this.shown;
  }
  set content(node: Node | null) {
    this.destroyAllChildren();
    this.shown = node && this.addChild(node);
  }

  /** A cell that grows or shrinks moves all that follow. */
  get itemSize(): Size {
    return { width: this.width, height: this.height };
  }
  set itemSize({ width, height }: Size) {
    const isNew = !this.width || !this.height;
    if (width === this.width && height === this.height) return;
    this.setSize(width, height);
    if (!isNew) this.list?.updateItemPos();
  }

  setHVListView(list: hvlistview): void {
    this.list = list;
  }
}

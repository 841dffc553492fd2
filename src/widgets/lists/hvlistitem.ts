import { Node } from '../../engine';
import type { hvlistview } from './hvlistview';

export interface Size {
  width: number;
  height: number;
}

/** A reusable cell of a list. Its content is filled anew for every index that it takes over. */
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

  /** The cell's size; changing it moves all cells that follow. */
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

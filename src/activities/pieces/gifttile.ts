import type { Button, Label, Node, Part, Sprite } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { TASK } from '../../rules/tasks';
import type { c_icon } from '../../widgets/icons/c_icon';

export interface Tile {
  words: string;
  /** Without a good the tile shows a plus. */
  good?: readonly [id: number, count: number];
  /** Open, ready or taken, as for tasks: ready shows a red point, taken a tick. */
  state?: number;
  isChosen?: boolean;
  /** Without this handler a tap describes the good. */
  tap?(): void;
}

/** One good on a card with a word above: a day of a calendar, or something to choose. */
export class gifttile extends basecomponent {
  btn_tile!: Part<Button>;
  img_gold!: Part<Sprite>;
  text_words!: Part<Label>;
  item!: Part<c_icon>;
  img_add!: Part<Sprite>;
  img_tick!: Part<Sprite>;
  redPoint!: Part<Node>;

  private tile!: Tile;

  override onLoad(): void {
    super.onLoad();
    this.btn_tile.onClick(() => this.tile.tap?.());
  }

  show(tile: Tile): void {
    this.tile = tile;
    const { good, state, isChosen = false } = tile;
    this.text_words.text = tile.words.trim();
    this.img_gold.node.active = isChosen;
    this.img_add.node.active = !good;
    this.img_tick.node.active = state === TASK.TAKEN;
    this.redPoint.active = state === TASK.READY;
    this.item.node.active = !!good;
    if (!good) return;
    this.item.setItemId(good[0]);
    this.item.setCount(good[1] || null);
    // a tick on a day would say that it is claimed
    this.item.setChecked(isChosen && state === undefined);
    this.item.enableIconClick(tile.tap);
    if (state === TASK.TAKEN) this.item.gray();
    else this.item.ungray();
  }
}

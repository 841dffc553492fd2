/*
 * Fills a reward tile from an object's id and answers taps on it. setItem keeps the id, and a tap
 * hands it to the callback. With a callback set the tile doesn't mark itself: whoever set it calls
 * setSelState. Without one, each tap toggles the mark.
 */
import { Button, type Label, type Node, type Part } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import type { c_icon } from './c_icon';

/** A reward that can be chosen. A tap on its tile opens its details, one beside the tile chooses it. */
export class c_rewarditem extends basecomponent {
  img_sel!: Part<Node>;
  node_icon!: Part<c_icon>;
  text_name!: Part<Label>;

  private id = 0;
  private callback: ((id: number) => void) | null = null;

  override onLoad(): void {
    super.onLoad();
    this.node.get(Button)!.onClick(() => {
      if (this.callback) this.callback(this.id);
      else this.setSelState(!this.img_sel.active);
    });
  }

  setInfo(id: number, count?: number): void {
    this.setItem(id, count);
  }
  /**
   * A missing count and a count of 0 both show as 1. Without a record the name is emptied, so a
   * reused tile doesn't keep the last one.
   */
  setItem(id: number, count?: number): void {
    this.id = id;
    const record = this.node_icon.setItemId(id);
    this.node_icon.setCount(count || 1);
    this.text_name.text = record?.getBase()?.name ?? '';
  }
  setSelState(isChosen: boolean): void {
    this.img_sel.active = isChosen;
  }
  setCallBack(callback: ((id: number) => void) | null): void {
    this.callback = callback;
  }
}

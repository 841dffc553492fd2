/*
 * Shows one Point of a Maxim. setPointIdx has to come first, as it sets the pictures and the index
 * that setSelect compares with; setData and setSelect can then be repeated as the level and the
 * choice change.
 */
import { Button, type Label, type Node, type Part, type ProgressBar, Sprite } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { showLight } from '../../../widgets/icons/iconlights';

/** One of a Maxim's five Points, and how far it is on the way to its next breakthrough. */
export class cell_heartlaw_point extends basecomponent {
  img_point!: Part<Sprite>;
  node_eft!: Part<Node>;
  bar!: Part<ProgressBar>;
  text_level!: Part<Label>;
  point!: Part<Node>;

  private index = 0;

  setPointIdx(index: number, touch: (index: number) => void): void {
    this.index = index;
    // Index 1 gives xinfa_101 for the picture and xinfa_001 for the bar's fill.
    this.img_point.path = `ui/xinfa/xinfa_${100 + index}`;
    this.bar.node.child('fill')!.get(Sprite)!.path = `ui/xinfa/xinfa_00${index}`;
    this.get(Button)!.onClick(() => touch(index));
  }

  setData({ cur, max, startLv }: { cur: number; max: number; startLv: number }): void {
    this.text_level.text = `${cur}/${max}`;
    // The bar counts from startLv, not from 0: cur 15, startLv 10 and max 20 give 5 / 10 = 0.5.
    // When max is not above startLv there is no span to divide by, and the bar is full.
    this.bar.progress = max > startLv ? (cur - startLv) / (max - startLv) : 1;
  }

  setSelect(chosen: number): void {
    showLight(this.node_eft, 'select', 'ui_select_2', chosen === this.index);
  }
}

import { Button, Label, type Node, type Part, type ProgressBar, Sprite } from '../engine';
import { intToString } from '../foundation/amounts';
import { basecomponent } from '../foundation/basecomponent';
import { c_icon } from './icons/c_icon';

export interface BarBox {
  need: number;
  isTaken: boolean;
  /** What lies in it is seen, in place of a chest. */
  good?: readonly [id: number, count: number];
}

/** How far the bar is filled: each chest stands at an equal part of it, whatever it wants. */
function share(have: number, boxes: readonly BarBox[]): number {
  const next = boxes.findIndex(({ need }) => have < need);
  if (next < 0) return boxes.length ? 1 : 0;
  const before = boxes[next - 1]?.need ?? 0;
  return (next + (have - before) / (boxes[next].need - before)) / boxes.length;
}

/** Points on a bar, with a chest wherever they are enough for one. The chests are called btn_box1, btn_box2 … */
export class boxbar extends basecomponent {
  bar_score!: Part<ProgressBar>;
  /** What each chest is made from. */
  btn_box!: Part<Button>;

  /** Each chest stands where its points lie on the bar, and goes once it is taken. */
  isToScale = false;

  private readonly chests: Node[] = [];
  private tapped = (_index: number): void => {};

  /** open hears of a tap on any chest, and whether that one can be taken now. */
  show<B extends BarBox>(have: number, boxes: readonly B[], open: (box: B, isReady: boolean, index: number) => void): void {
    const isReady = ({ need, isTaken }: BarBox) => have >= need && !isTaken;
    const { x, width } = this.bar_score.node;
    this.tapped = index => open(boxes[index], isReady(boxes[index]), index);
    const shareOf = (points: number) => (this.isToScale ? Math.min(1, points / boxes.at(-1)!.need) : share(points, boxes));
    this.bar_score.progress = shareOf(have);
    while (this.chests.length < boxes.length) this.addChest();
    this.chests.forEach((chest, i) => {
      chest.active = i < boxes.length && !(this.isToScale && boxes[i].isTaken);
      if (!chest.active) return;
      const part = (name: string): Node => chest.child(name)!;
      chest.x = x + width * ((this.isToScale ? shareOf(boxes[i].need) : (i + 1) / boxes.length) - 0.5);
      part('light').active = part('redPoint').active = isReady(boxes[i]);
      part('chest').get(Sprite)!.gray = boxes[i].isTaken;
      this.showGood(part('item'), i, boxes[i]);
      part('text').get(Label)!.text = intToString(boxes[i].need);
    });
  }

  private showGood(item: Node, index: number, { good, isTaken }: BarBox): void {
    item.active = !!good;
    if (!good) return;
    const icon = item.get(c_icon)!;
    icon.setItemId(good[0]);
    icon.setCount(good[1]);
    icon.enableIconClick(() => this.tapped(index));
    if (isTaken) icon.gray();
    else icon.ungray();
  }

  private addChest(): void {
    const index = this.chests.length;
    const chest = this.node.addChild(this.btn_box.node.clone());
    chest.name = `btn_box${index + 1}`;
    chest.get(Button)!.onClick(() => this.tapped(index));
    this.chests.push(chest);
  }
}

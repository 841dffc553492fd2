import { instantiate, type Node, type Part, tween } from '../../engine';
import { basecomponent } from '../../foundation/basecomponent';
import { petboxmanager } from '../petboxmanager';
import { chancecard } from './chancecard';

/** Degrees from the upright, to the left; each side covers a third of a half circle. */
const LEFT = 70;
const RIGHT = -10;
const SPREAD = 60;

/** Cards above the box, one for each quality that comes, with its chance. */
export class chancefan extends basecomponent {
  node_left!: Part<Node>;
  node_right!: Part<Node>;

  private touched = (): void => {};
  /** The level of the box whose chances are shown. */
  private level?: number;

  onTouch(touched: () => void): void {
    this.touched = touched;
  }

  /** Both sides open like a fan, and again when the box has a new level. */
  show(): void {
    const level = petboxmanager.instance.getLevel();
    if (level === this.level) return;
    this.level = level;
    const chances = (petboxmanager.instance.getRow()?.probShow ?? []).map((chance, i) => ({ quality: i + 1, chance })).filter(({ chance }) => chance);
    const left = Math.ceil(chances.length / 2);
    const step = SPREAD / Math.max(1, left);
    this.loadLayout(this.node, 'prefab/petbox/chancecard', prefab => {
      for (const side of [this.node_left, this.node_right]) side.destroyAllChildren();
      for (const [i, { quality, chance }] of chances.entries()) {
        const isLeft = i < left;
        const card = instantiate(prefab);
        card.angle = isLeft ? LEFT - step * (i + 0.5) : RIGHT - step * (i - left + 0.5);
        card.get(chancecard)!.show(quality, chance, () => this.touched());
        (isLeft ? this.node_left : this.node_right).addChild(card);
      }
      this.swing(this.node_left, -90);
      this.swing(this.node_right, 90);
    });
  }
  private swing(side: Node, from: number): void {
    side.angle = from;
    tween(side).to(0.8, { angle: 0 }, { easing: 'backOut' }).start();
  }
}

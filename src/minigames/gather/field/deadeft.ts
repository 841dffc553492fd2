import { type Node, Sprite, tween } from '../../../engine';
import { basecomponent } from '../../../foundation/basecomponent';
import { anyOf, wholeBetween } from '../chance';

/** The blot of ink where a monster has fallen. No two look alike. */
export class deadeft extends basecomponent {
  sf_dead: readonly string[] = [];

  show(done: (node: Node) => void): void {
    const { node } = this;
    this.get(Sprite)!.path = anyOf(this.sf_dead);
    node.opacity = 255;
    node.angle = wholeBetween(0, 359);
    node.scale = wholeBetween(8, 24) / 10;
    tween(node)
      .delay(wholeBetween(3, 7) / 10)
      .to(0.2, { opacity: 0 })
      .call(done)
      .start();
  }
}

import { Node, type Touch } from '../engine';
import { BEYOND, DESIGN } from '../engine/design';

/** An invisible node of the size of the screen that keeps touches from all that lies beneath it. */
export function touchMask(name: string): Node {
  const mask = new Node(name);
  mask.setSize(DESIGN.width, DESIGN.height + 2 * BEYOND);
  keepTouches(mask);
  return mask;
}

/** Stops touches that hit the node itself from reaching its parents. */
export function keepTouches(node: Node): void {
  const stop = (touch: Touch) => {
    if (touch.target === node) touch.stop();
  };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) node.on(type, stop);
}

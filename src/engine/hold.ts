// Keeps parts at the edges of a screen that is taller than the design. seam.ts has worked out which parts, and how.
import type { HoldData } from './bundle';
import type { Node } from './node';
import { screen } from './screen';

/** The nodes that follow the edges, with the extra room that each has been moved for so far. */
const held = new WeakMap<Node, HoldData & { above: number; below: number }>();

/** Makes a node, which stands at its design position, follow the edges from now on; without `how`, stop following. */
export function hold(node: Node, how?: HoldData): void {
  if (how) held.set(node, { ...how, above: 0, below: 0 });
  else held.delete(node);
  followEdges(node);
}

/** Moves a node with the edges. It adds to the current position, so that what code has moved stays moved. */
export function followEdges(node: Node): void {
  const how = held.get(node);
  if (!how) return;
  const [above, below] = [screen.above - how.above, screen.below - how.below];
  how.above = screen.above;
  how.below = screen.below;
  node.y += how.rise[0] * above + how.rise[1] * below;
  if (how.grows) node.height += above + below;
}

// The node that a step of the tutorial points at, wherever it stands now.
import { finger, type Node, scene, screen } from '../../engine';

function* shownIn(node: Node): Generator<Node> {
  for (const child of node.children) {
    if (!child.active || !child.isValid) continue;
    yield child;
    yield* shownIn(child);
  }
}
const middleOf = (node: Node) => {
  const { x, y, w, h } = node.worldBox();
  return { x: x + w / 2, y: y + h / 2 };
};
/** Views that wait beside the screen don't count. */
function isOnScreen(node: Node): boolean {
  const { x, y } = middleOf(node);
  return Math.abs(x) < screen.width / 2 && Math.abs(y) < screen.height / 2;
}
const holds = (outer: Node, node: Node | null): boolean => !!node && (node === outer || holds(outer, node.parent));

/** By its name, or by the names that lead to it: traveltip/btn_travel. The topmost one that can be seen. */
export function findTarget(path: string): Node | undefined {
  let found: Node[] = [scene.current];
  for (const name of path.split('/')) found = found.flatMap(node => [...shownIn(node)].filter(inner => inner.name === name));
  return found.findLast(isOnScreen);
}

/** Can it still be seen at the place where it was found? */
export const isShown = (node: Node | undefined): node is Node => !!node?.isValid && node.activeInHierarchy && isOnScreen(node);

/** Would a touch reach it, if the tutorial's own layer weren't there? */
export function isFree(node: Node): boolean {
  const { x, y } = middleOf(node);
  const hit = finger.under(x, y, scene.current.child('node_guide') ?? undefined);
  return !!hit && (holds(node, hit) || holds(hit, node));
}

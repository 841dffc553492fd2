// Finds the node that a step of the tutorial points at, wherever it is now.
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
/** Whether a node's centre is on the screen, which excludes a view parked beside it. */
function isOnScreen(node: Node): boolean {
  const { x, y } = middleOf(node);
  return Math.abs(x) < screen.width / 2 && Math.abs(y) < screen.height / 2;
}
const holds = (outer: Node, node: Node | null): boolean => !!node && (node === outer || holds(outer, node.parent));

/** The topmost visible node with this name, or this path of names: traveltip/btn_travel. Of several names, btn_sell|btn_put, the uppermost node. */
export function findTarget(path: string): Node | undefined {
  let found: Node[] = [scene.current];
  for (const name of path.split('/')) found = found.flatMap(node => [...shownIn(node)].filter(inner => name.split('|').includes(inner.name)));
  return found.findLast(isOnScreen);
}

/** Whether a part of what is shown still waits for its layout: see loadLayout. */
export const isIncomplete = (): boolean => [...shownIn(scene.current)].some(({ data }) => data.isIncomplete);

/** Whether a node that was found earlier is still visible. */
export const isShown = (node: Node | undefined): node is Node => !!node?.isValid && node.activeInHierarchy && isOnScreen(node);

/** Would a touch reach the node, if the tutorial's own layer weren't there? */
export function isFree(node: Node): boolean {
  const { x, y } = middleOf(node);
  const hit = finger.under(x, y, scene.current.child('node_guide') ?? undefined);
  return !!hit && (holds(node, hit) || holds(hit, node));
}

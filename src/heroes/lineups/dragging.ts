// Things that can be dragged onto each other: heroes on their places, gear from slot to slot.
import type { Node, Touch } from '../../engine';

export interface DragOptions {
  /** Called when one thing is dropped on another. Redraw here: every thing goes back to its own place. */
  drop(from: number, to: number): void;
  /** Called when a thing is lifted, is held over another (target), or is let go (from -1). */
  over?(from: number, target: number): void;
  canDrag?(index: number): boolean;
  /** The greatest distance at which another thing counts as the target. */
  reach?: number;
}
/** A touch that moves less than this is a tap, not a drag. */
const SLACK = 12;

/** Lets these nodes be dragged onto each other. The function returned tells whether the last touch dropped something on another, so that its click is to be ignored. */
export function exchangeable(nodes: readonly Node[], { drop, over, canDrag = () => true, reach = Number.POSITIVE_INFINITY }: DragOptions): () => boolean {
  let from = -1;
  let target = -1;
  let isDrag = false;
  let hasDropped = false;
  let home = { x: 0, y: 0, order: 0 };

  const lift = (index: number) => (): void => {
    isDrag = hasDropped = false;
    if (!canDrag(index)) return;
    const { x, y, parent } = nodes[index]!;
    from = index;
    target = -1;
    home = { x, y, order: parent!.children.indexOf(nodes[index]!) };
    parent?.addChild(nodes[index]!);
    over?.(from, target);
  };
  const move = (touch: Touch): void => {
    const node = nodes[from];
    if (!node) return;
    isDrag ||= Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > SLACK;
    node.setPosition(home.x + touch.x - touch.startX, home.y + touch.y - touch.startY);
    const found = isDrag ? nearest(nodes, from, reach) : -1;
    if (found !== target) over?.(from, (target = found));
  };
  const letGo = (isOver: boolean) => (): void => {
    const node = nodes[from];
    if (!node) return;
    const [lifted, hit] = [from, target];
    from = target = -1;
    node.setPosition(home.x, home.y);
    node.parent?.addChild(node, home.order);
    over?.(-1, -1);
    hasDropped = isOver && hit >= 0;
    if (hasDropped) drop(lifted, hit);
  };

  nodes.forEach((node, index) => {
    node.on('touchstart', lift(index));
    node.on('touchmove', move);
    node.on('touchend', letGo(true));
    node.on('touchcancel', letGo(false));
  });
  return () => hasDropped;
}

/** The nearest of those that the lifted one overlaps; -1: none. */
function nearest(nodes: readonly Node[], from: number, reach: number): number {
  const own = nodes[from]!.worldBox();
  const middle = nodes[from]!.toWorld();
  let best = -1;
  let least = reach;
  nodes.forEach((node, index) => {
    const { x, y, w, h } = node.worldBox();
    if (index === from || !node.activeInHierarchy || x >= own.x + own.w || own.x >= x + w || y >= own.y + own.h || own.y >= y + h) return;
    const at = node.toWorld();
    const distance = Math.hypot(at.x - middle.x, at.y - middle.y);
    if (distance < least) [best, least] = [index, distance];
  });
  return best;
}

// Points, directions and bounds on the map: the origin is its middle, y runs upwards.
import type { Node } from '../../engine';
import { clamp } from '../../rules/maths';

export interface Point {
  x: number;
  y: number;
}
export interface Bound {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

export const RAD = Math.PI / 180;

export const distance = (a: Point, b: Point): number => Math.sqrt((a.x - b.x) ** 2 + (a.y - b.y) ** 2);

/** Degrees from a to b, 0 to below 360; 0 where they coincide. */
export const angleTo = (a: Point, b: Point): number => (Math.atan2(b.y - a.y, b.x - a.x) / RAD + 360) % 360;

/** The point at a distance from another one, in a direction. */
export const ahead = (from: Point, angle: number, far: number): Point => ({
  x: from.x + Math.cos(angle * RAD) * far,
  y: from.y + Math.sin(angle * RAD) * far,
});

/** Moves a point, or a node, to the nearest place within a bound. */
export function keepInside<P extends Point>(point: P, { top, bottom, left, right }: Bound): P {
  if (point.x < left || point.x > right) point.x = clamp(point.x, left, right);
  if (point.y < bottom || point.y > top) point.y = clamp(point.y, bottom, top);
  return point;
}

/** Where the line from one point to another leaves a box around the first. The box has about the shape of the screen. */
export function towardsEdge(from: Point, to: Point, halfWidth: number, halfHeight: number): Point {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const share = Math.abs(dx) / 360 >= Math.abs(dy) / 640 ? halfWidth / Math.abs(dx || 1) : halfHeight / Math.abs(dy);
  return { x: from.x + dx * share, y: from.y + dy * share };
}

/** Lets a node look to the left or to the right. */
export function face(node: Node, isLeft: boolean): void {
  if (isLeft !== node.scaleX < 0) node.scaleX = -node.scaleX;
}

/** The one nearest to a point among those for which `counts` is true; of equals, the first. */
export function nearest<T extends { node: Point }>(all: readonly T[], to: Point, counts: (one: T) => boolean): T | undefined {
  let found: T | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const one of all) {
    if (!counts(one)) continue;
    const far = distance(one.node, to);
    if (far >= least) continue;
    least = far;
    found = one;
  }
  return found;
}

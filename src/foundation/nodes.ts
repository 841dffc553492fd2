// Small things that screens do with nodes, places and delays.
import { Button, clock, type Node, platform, scene, screen, stopTweens, tween } from '../engine';
import { commondefine as D } from './commondefine';

interface Point {
  x: number;
  y: number;
}

/** Calls back after a delay, unless the scene has changed meanwhile. */
export function delayTime(seconds: number, callback: () => void, receiver?: object): void {
  const { current } = scene;
  clock.scheduleOnce(() => current.isValid && callback.call(receiver), seconds);
}

/** Keeps a button from being touched again at once. */
export function btnClickDelayTime(node: Node, seconds = 0.2): void {
  const button = node.get(Button);
  if (!button) return;
  button.interactable = false;
  button.scheduleOnce(() => (button.interactable = true), seconds || 0.2);
}

/** Shakes a node from side to side and returns it to its place. */
export function shakeMoveNode(node: Node): void {
  const rest: number = (node.data.restX ??= node.x);
  stopTweens(node);
  node.x = rest;
  tween(node)
    .to(0.05, { x: rest - 3 })
    .to(0.1, { x: rest + 3 })
    .to(0.05, { x: rest })
    .repeat(3)
    .start();
}

/** Where a node lies on the page, from its upper left corner; for mini-game hosts, which draw there themselves. */
export function getOpenDataContextRect(node: Node): { x: number; y: number; width: number; height: number } {
  if (!platform.globals.wx) return { x: 0, y: 0, width: 0, height: 0 };
  const { scale } = screen;
  const { x, y, w, h } = node.worldBox();
  return { x: (x + screen.width / 2) * scale, y: (screen.height / 2 - y - h) * scale, width: w * scale, height: h * scale };
}

/** The direction from a to b in degrees, from -90 to 270. */
export function getAngle(a: Point, b: Point): number {
  const dx = b.x - a.x;
  return ((Math.atan((b.y - a.y) / dx) + (dx < 0 ? Math.PI : 0)) * 180) / Math.PI;
}

export function rectContainsPoint(rect: Point & { width: number; height: number }, { x, y }: Point): boolean {
  return x >= rect.x && x <= rect.x + rect.width && y >= rect.y && y <= rect.y + rect.height;
}

export function isOffScreen(x: number, y: number): boolean {
  return x < 0 || x > D.CONFIG_SCREEN_WIDTH || y < 0 || y > D.CONFIG_SCREEN_HEIGHT;
}

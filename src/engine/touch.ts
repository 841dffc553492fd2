// Touches: finds what lies under the finger and tells it. The same in the browser and in tests. One finger counts.
import type { Node, NodeEvents } from './node';
import { scene } from './scene';
import { sightAt } from './seen';

export interface Touch {
  /** Where the finger is, in the world. */
  readonly x: number;
  readonly y: number;
  /** How far the finger has moved since the last event. */
  readonly dx: number;
  readonly dy: number;
  readonly startX: number;
  readonly startY: number;
  /** The node that was hit. */
  readonly target: Node;
  /** The node whose listener runs: the target or one of its parents. */
  readonly current: Node;
  /** Keeps the event from the target's parents. */
  stop(): void;
  /** At touchstart: what lies beneath gets this touch, too. */
  passOn(): void;
  /** Had the player seen what this node is when his finger came down? What was passed on to it is meant for it in any case. */
  isMeantFor(node: Node): boolean;
}

/** A component that may take a touch over once it has become a drag: a scroll view. */
export interface Grabber {
  /** Called when a finger comes down on the grabber or inside it. True: it was scrolling, and the finger only stops it. */
  touched(): boolean;
  /** Whether the grabber takes a drag in this direction. */
  wants(dx: number, dy: number): boolean;
  readonly cancelInnerTouches: boolean;
  /** The finger has just moved it, and the eye has followed. */
  readonly isFollowed: boolean;
  drag(dx: number, dy: number): void;
  drop(): void;
  wheel(dx: number, dy: number): boolean;
}

type Type = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel' | 'click' | 'hoverin' | 'hoverout';
/** A touch that moves this far is a drag. */
const DRAG = 7;

/** All that would catch a touch at this point, the topmost first. x, y: as the node's parent sees them. */
function* hits(node: Node, x: number, y: number, except?: Node): Generator<Node> {
  if (!node.active || !node.isValid || node.isLeaving || !node.scaleX || !node.scaleY || node === except) return;
  const p = node.fromParent(x, y);
  const inside = node.contains(p.x, p.y);
  if (node.clipsTouches && !inside) return;
  for (let i = node.children.length - 1; i >= 0; i--) if (node.children[i]) yield* hits(node.children[i], p.x, p.y, except);
  if (inside && node.catchesTouches) yield node;
}
const isAbove = (node: Node, below: Node | null): boolean => !!below && (below === node || isAbove(node, below.parent));

interface Press {
  x: number;
  y: number;
  startX: number;
  startY: number;
  /** The nodes that got the touchstart: more than one when it was passed on. */
  targets: Node[];
  hasSeen: (node: Node) => boolean;
  grabbers: Grabber[];
  grabbed: Grabber | null;
}
let press: Press | null = null;
let hovered: Node | null = null;

/** Tells the target and its parents; returns whether it was passed on. */
function tell(type: Type, target: Node, at: Pick<Press, 'x' | 'y' | 'startX' | 'startY'> & Partial<Press>, dx = 0, dy = 0) {
  let stopped = false;
  let passed = false;
  const { x, y, startX, startY } = at;
  const event = {
    ...{ x, y, dx, dy, startX, startY, target, current: target },
    stop: () => void (stopped = true),
    passOn: () => void (passed = true),
    isMeantFor: (node: Node) => target !== at.targets?.[0] || !!at.hasSeen?.(node),
  };
  for (let node: Node | null = target; node && !stopped; node = node.parent) {
    if (!node.isValid || !node.activeInHierarchy) continue;
    event.current = node;
    node.emit(type, event as NodeEvents[Type]);
  }
  return passed;
}

/** The finger, or the mouse, as the device or a test reports it. Coordinates are those of the world. */
export const finger = {
  get isDown() {
    return !!press;
  },

  /** The topmost node that a touch at this point would reach, as if `except` weren't there. */
  under(x: number, y: number, except?: Node): Node | null {
    return hits(scene.current, x, y, except).next().value ?? null;
  },

  down(x: number, y: number) {
    if (press) return;
    const now: Press = (press = { x, y, startX: x, startY: y, targets: [], hasSeen: sightAt(x, y), grabbers: [], grabbed: null });
    for (const target of hits(scene.current, x, y)) {
      if (now.targets.some(t => isAbove(target, t))) continue; // has had the event as a parent
      let isHeld = false;
      for (let node: Node | null = target; node; node = node.parent)
        if (node.grabber && !now.grabbers.includes(node.grabber)) {
          now.grabbers.push(node.grabber);
          if (node.grabber.touched()) isHeld = true;
        }
      if (isHeld) break;
      now.targets.push(target);
      if (!tell('touchstart', target, now)) break;
    }
  },

  move(x: number, y: number) {
    if (!press) return this.hover(x, y);
    const now = press;
    let dx = x - now.x;
    let dy = y - now.y;
    if (!dx && !dy) return;
    now.x = x;
    now.y = y;
    const far = Math.hypot(x - now.startX, y - now.startY) > DRAG;
    if (!now.grabbed && far) {
      now.grabbed = now.grabbers.find(g => g.wants(x - now.startX, y - now.startY)) ?? null;
      if (now.grabbed?.cancelInnerTouches) {
        for (const target of now.targets) tell('touchcancel', target, now);
        now.targets = [];
      }
      if (now.grabbed) [dx, dy] = [x - now.startX, y - now.startY]; // what is dragged stays under the finger
    }
    now.grabbed?.drag(dx, dy);
    for (const target of now.targets) tell('touchmove', target, now, dx, dy);
  },

  up(x: number, y: number) {
    if (!press) return;
    this.move(x, y);
    const now = press;
    press = null;
    now.grabbed?.drop();
    for (const target of now.targets) {
      const p = target.toLocal(x, y);
      const inside = target.contains(p.x, p.y);
      tell(inside ? 'touchend' : 'touchcancel', target, now);
      if (inside) tell('click', target, now);
    }
  },

  cancel() {
    if (!press) return;
    const now = press;
    press = null;
    now.grabbed?.drop();
    for (const target of now.targets) tell('touchcancel', target, now);
  },

  /** The mouse moves with no button pressed. */
  hover(x: number, y: number) {
    const at = { x, y, startX: x, startY: y };
    const now = this.under(x, y);
    if (now === hovered) return;
    if (hovered?.isValid) tell('hoverout', hovered, at);
    hovered = now;
    if (now) tell('hoverin', now, at);
  },

  wheel(x: number, y: number, dx: number, dy: number) {
    const grabbers: Grabber[] = [];
    for (let node = this.under(x, y); node; node = node.parent) if (node.grabber) grabbers.push(node.grabber);
    // most wheels only turn up and down: a row takes that, too, where no list around it does
    [...grabbers.filter(grabber => grabber.wants(dx, dy)), ...grabbers].some(grabber => grabber.wheel(dx, dy));
  },
};

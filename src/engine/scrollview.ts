// A window onto something larger that the finger moves. The node itself is the window; what is shown stands in its content.
import { Clip } from './clip';
import { clock } from './clock';
import { registerComponent } from './component';
import { Node } from './node';
import { Listeners, platform } from './platform';
import { withSettings } from './settings';
import type { Grabber } from './touch';
import { refreshSoon } from './upkeep';

/** A window up to this height shows one row, like the rewards in a line of a list. */
const STRIP = 130;

export type ScrollEvent = 'scrolling' | 'ended' | 'bounce';
interface Point {
  x: number;
  y: number;
}
interface Glide {
  from: Point;
  to: Point;
  seconds: number;
  passed: number;
}

/** The share of its speed that a fling keeps after a second. */
const KEEPS = 0.03;
/** The share of its speed that a fling keeps past the edge, where it is stopped fast. */
const KEEPS_OUTSIDE = 1e-8;
const SLOW = 15;
/** Above this speed, a finger on the list only stops it and touches nothing inside. */
const FAST = 300;
const BACK = 0.25;
/** Seconds for which the eye still knows what the finger has moved. */
const KNOWN = 0.5;

export class ScrollView extends withSettings({
  horizontal: false,
  vertical: true,
  inertia: true,
  bounce: true,
  /** A drag takes the touch away from buttons inside. */
  cancelInnerTouches: true,
  /** The node that moves: by default the child named content. */
  content: null as unknown as Node,
}) {
  private static lastMoved = Number.NEGATIVE_INFINITY;
  /** Whether a list on the screen is pulled or still rolls. */
  static isAnyMoving = () => clock.frame - ScrollView.lastMoved < 2;

  private readonly listeners = new Listeners<[event: ScrollEvent, view: ScrollView]>();
  private isHeld = false;
  private speed: Point = { x: 0, y: 0 };
  /** The distance dragged since the last frame. */
  private moved: Point = { x: 0, y: 0 };
  private glide: Glide | null = null;
  /** Seconds since the finger moved it, or the speed that it had from the finger. */
  private still = Number.POSITIVE_INFINITY;
  /** It was switched off while it moved, and may stand past an edge. */
  private isCutShort = false;
  private clip!: Clip;
  /** The window's upper edge, from its anchor. */
  private top = 0;

  override attached() {
    const content = this.node.child('content') ?? this.node.addChild(new Node('content'));
    this.clip = new Clip(this.node);
    this.content = content;
    this.top = (1 - this.node.anchorY) * this.node.height;
  }
  /** Keeps the content attached to the upper edge when the window is resized, unless it would end above the lower one. */
  override resized() {
    const top = (1 - this.node.anchorY) * this.node.height;
    if (this.vertical) this.content.y += top - this.top;
    this.top = top;
    if (!this.isOn) return;
    this.enclose();
    refreshSoon(this);
  }
  /** Clips the content to the window. A list gets a render group, so that a scroll moves one matrix and not every picture; a strip stays in the batch around it. */
  private enclose() {
    if (!platform.hasScreen) return;
    const { view, height } = this.node;
    this.content.view.isRenderGroup = height > STRIP;
    // anew, since quads carry the box that the window had
    view.removeEffect(this.clip);
    view.addEffect(this.clip);
  }
  override changed(key: keyof ScrollView['settings']) {
    if (key !== 'content') return;
    if (this.isOn) this.enclose();
    this.content.on('size', () => refreshSoon(this), this);
  }
  override onEnable() {
    const view = this;
    this.node.clipsTouches = true;
    this.enclose();
    this.node.grabber = {
      get cancelInnerTouches() {
        return view.cancelInnerTouches;
      },
      get isFollowed() {
        return view.still < KNOWN;
      },
      touched: () => {
        const wasFast = Math.hypot(this.speed.x, this.speed.y) > FAST;
        this.stop();
        return wasFast;
      },
      wants: (dx, dy) => this.canMove(Math.abs(dx) > Math.abs(dy) ? 'x' : 'y'),
      drag: (dx, dy) => this.drag(dx, dy),
      drop: () => this.drop(),
      wheel: (dx, dy) => this.wheel(dx, dy),
    } satisfies Grabber;
    if (this.isCutShort) refreshSoon(this);
  }
  override onDisable() {
    this.node.clipsTouches = false;
    this.node.grabber = null;
    this.node.view.removeEffect(this.clip);
    this.isCutShort = this.isMoving;
    this.isHeld = false;
    this.stop();
  }

  // ---- where it stands ----

  /** The scroll offset from the upper left corner, both positive. */
  getOffset(): Point {
    const { node, content } = this;
    return {
      x: -node.anchorX * node.width - (content.x - content.anchorX * content.width * content.scaleX),
      y: content.y + (1 - content.anchorY) * content.height * content.scaleY - (1 - node.anchorY) * node.height,
    };
  }
  maxOffset(): Point {
    const { node, content } = this;
    return { x: Math.max(0, content.width * content.scaleX - node.width), y: Math.max(0, content.height * content.scaleY - node.height) };
  }
  private move(to: Point) {
    const now = this.getOffset();
    if (Math.abs(to.x - now.x) < 0.001 && Math.abs(to.y - now.y) < 0.001) return;
    this.content.setPosition(this.content.x + now.x - to.x, this.content.y + to.y - now.y);
    this.listeners.call('scrolling', this);
  }
  private within(p: Point): Point {
    const max = this.maxOffset();
    return { x: Math.max(0, Math.min(max.x, p.x)), y: Math.max(0, Math.min(max.y, p.y)) };
  }
  protected canMove(axis: 'x' | 'y') {
    return (axis === 'x' ? this.horizontal : this.vertical) && this.maxOffset()[axis] > 0;
  }

  // ---- by code ----

  scrollToOffset(offset: Partial<Point>, seconds = 0) {
    this.stop();
    const from = this.getOffset();
    const to = this.within({ ...from, ...offset });
    if (seconds > 0) this.glide = { from, to, seconds, passed: 0 };
    else this.move(to);
  }
  /** Scrolls to shares of the whole way: 0, 0 is left and top. */
  scrollTo(x01: number, y01: number, seconds = 0) {
    const max = this.maxOffset();
    this.scrollToOffset({ x: x01 * max.x, y: y01 * max.y }, seconds);
  }
  scrollToTop(seconds = 0) {
    this.scrollToOffset({ y: 0 }, seconds);
  }
  scrollToBottom(seconds = 0) {
    this.scrollToOffset({ y: this.maxOffset().y }, seconds);
  }
  /** Ends every movement where it is. */
  stop() {
    this.glide = null;
    this.speed = { x: 0, y: 0 };
  }
  get isMoving() {
    return this.isHeld || !!this.glide || !!this.speed.x || !!this.speed.y;
  }
  onScroll(fn: (event: ScrollEvent, view: ScrollView) => void) {
    return this.listeners.add(fn);
  }

  // ---- by the finger ----

  private drag(dx: number, dy: number) {
    this.isHeld = true;
    this.still = 0;
    const now = this.getOffset();
    const max = this.maxOffset();
    const origin = this.node.toLocal(0, 0);
    const p = this.node.toLocal(dx, dy);
    const by = { x: this.horizontal ? origin.x - p.x : 0, y: this.vertical ? p.y - origin.y : 0 };
    this.moved.x += by.x;
    this.moved.y += by.y;
    for (const axis of ['x', 'y'] as const) if (now[axis] < 0 || now[axis] > max[axis]) by[axis] /= 2; // past the edge it follows slowly
    const to = { x: now.x + by.x, y: now.y + by.y };
    this.move(this.bounce ? to : this.within(to));
  }
  private drop() {
    this.isHeld = false;
    this.moved = { x: 0, y: 0 };
    if (!this.inertia) this.speed = { x: 0, y: 0 };
    if (!this.speed.x && !this.speed.y) this.settle();
  }
  private wheel(dx: number, dy: number) {
    const isAcross = Math.abs(dx) > Math.abs(dy);
    const axis = !isAcross && this.canMove('y') ? 'y' : 'x';
    if (!this.canMove(axis)) return false;
    this.scrollToOffset({ [axis]: this.getOffset()[axis] + (isAcross ? dx : dy) });
    this.still = 0;
    return true;
  }

  /** Brings the content to rest within its edges. */
  private settle() {
    const now = this.getOffset();
    const to = this.within(now);
    this.speed = { x: 0, y: 0 };
    if (Math.abs(to.x - now.x) + Math.abs(to.y - now.y) > 0.5) {
      this.glide = { from: now, to, seconds: BACK, passed: 0 };
      this.listeners.call('bounce', this);
    } else this.listeners.call('ended', this);
  }

  override update(dt: number) {
    if (dt <= 0) return;
    if (this.isMoving) ScrollView.lastMoved = clock.frame;
    this.still = this.isHeld || this.speed.x || this.speed.y ? 0 : this.still + dt;
    if (this.isHeld) {
      const { moved, speed } = this;
      for (const axis of ['x', 'y'] as const) speed[axis] = speed[axis] * 0.4 + (moved[axis] / dt) * 0.6;
      this.moved = { x: 0, y: 0 };
    } else if (this.glide) {
      const { from, to, seconds } = this.glide;
      const t = Math.min(1, (this.glide.passed += dt) / seconds);
      const k = 1 - (1 - t) ** 3;
      if (t === 1) this.glide = null;
      this.move({ x: from.x + (to.x - from.x) * k, y: from.y + (to.y - from.y) * k });
      if (t === 1) this.listeners.call('ended', this);
    } else if (this.speed.x || this.speed.y) this.fling(dt);
  }
  private fling(dt: number) {
    const { speed } = this;
    const now = this.getOffset();
    const max = this.maxOffset();
    for (const axis of ['x', 'y'] as const) {
      const outside = now[axis] < 0 || now[axis] > max[axis];
      speed[axis] *= (outside ? KEEPS_OUTSIDE : KEEPS) ** dt;
      if (Math.abs(speed[axis]) < SLOW || (outside && !this.bounce)) speed[axis] = 0;
    }
    const to = { x: now.x + speed.x * dt, y: now.y + speed.y * dt };
    this.move(this.bounce ? to : this.within(to));
    if (!speed.x && !speed.y) this.settle();
  }

  /** After the content's size has changed, scrolls back so that no empty space shows. */
  refresh() {
    if (this.isOn && !this.isMoving) this.move(this.within(this.getOffset()));
  }
}

registerComponent('ScrollView', ScrollView);

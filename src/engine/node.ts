// A node of the scene: a place, a size and components. Origin in the middle, y upwards; it writes straight to its PixiJS container.
import { cloneNode } from './clone';
import type { Class, Component } from './component';
import { doom, rest, wake, wakeAll } from './life';
import { Container } from './pixi';
import { platform } from './platform';
import type { Grabber, Touch } from './touch';

const RAD = Math.PI / 180;

/** touch…: in reverse drawing order, then up through the parents. size, move and destroy tell of the node itself. */
export interface NodeEvents {
  touchstart: Touch;
  touchmove: Touch;
  touchend: Touch;
  touchcancel: Touch;
  click: Touch;
  /** The mouse comes and goes, where there is one. */
  hoverin: Touch;
  hoverout: Touch;
  size: Node;
  move: Node;
  destroy: Node;
}
type EventName = keyof NodeEvents;
interface Listener {
  type: EventName;
  fn: (event: never) => void;
  target?: object;
}

export class Node {
  /** The number of nodes that have been made and not destroyed, in the scene or outside of it. */
  static alive = 0;
  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly view = new Container();
  /** Free fields that features hang on a node. */
  // biome-ignore lint/suspicious/noExplicitAny: whatever a feature keeps here
  readonly data: Record<string, any> = {};
  isValid = true;
  isReleased = false;
  /** Whether this node and all above it, up to the scene, are active. */
  activeInHierarchy = false;
  private isSwitchedOn = true;
  private px = 0;
  private py = 0;
  private degrees = 0;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  /** The node's scale when nothing animates it; labels inside use it to keep their smallest size. */
  restingScale = 1;
  /** The path of the layout whose root this node is. */
  layout = '';
  /** What is written here comes and goes, and says nothing about the buttons beside it. */
  isPassing = false;
  /** A component made this node for itself, and makes it anew in a clone. */
  isMadeByComponent = false;
  private listeners: Listener[] | null = null;
  /** The component that still has to work out this node's size; it is asked before the size is read. */
  unsized: { updateNow(): void } | null = null;
  /** The callback of the component that places the children; called when one comes, goes or changes its size. */
  arranger: (() => void) | null = null;
  /** How many of the node's own pictures lie below its children in the container. */
  private drawn = 0;

  constructor(public name = '') {
    Node.alive++;
  }

  // ---- tree ----

  get active() {
    return this.isSwitchedOn;
  }
  set active(on: boolean) {
    if (on === this.isSwitchedOn) return;
    this.isSwitchedOn = on;
    this.view.visible = on;
    this.parent?.arranger?.();
    if (!on) rest(this);
    else if (this.parent?.activeInHierarchy) wake(this);
  }

  get siblingIndex() {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    if (this.parent && this.siblingIndex !== index) this.parent.place(this, index);
  }

  /** Puts a node in, above the others or at an index; takes it away from where it was. */
  addChild(child: Node, index = Number.POSITIVE_INFINITY) {
    if (child.parent === this) {
      this.place(child, index);
      return child;
    }
    const from = child.parent;
    if (from) from.take(child);
    child.parent = this;
    this.place(child, index);
    if (!this.activeInHierarchy) rest(child);
    else if (child.isSwitchedOn && !child.activeInHierarchy) wake(child);
    return child;
  }

  private take(child: Node) {
    this.arranger?.();
    this.children.splice(this.children.indexOf(child), 1);
    this.view.removeChild(child.view);
    child.parent = null;
  }
  private place(child: Node, index: number) {
    const old = this.children.indexOf(child);
    if (old >= 0) this.children.splice(old, 1);
    const at = Math.max(0, Math.min(index, this.children.length));
    if (old === at) {
      this.children.splice(at, 0, child);
      return;
    }
    this.children.splice(at, 0, child);
    this.arranger?.();
    if (old >= 0) this.view.removeChild(child.view);
    this.view.addChildAt(child.view, this.drawn + at);
  }

  /** A node like this one, with all below it. */
  clone(): Node {
    return cloneNode(this, name => new Node(name));
  }

  removeFromParent() {
    this.parent?.take(this);
    rest(this);
  }
  /** Removes the children without destroying them. */
  removeAllChildren() {
    for (const child of [...this.children]) child.removeFromParent();
  }
  destroyAllChildren() {
    for (const child of [...this.children]) child.destroy();
  }

  /** Destroys the node: it is invalid at once, and gone at the end of the frame. */
  destroy() {
    if (!this.isValid) return;
    doom(this);
    const mark = (n: Node) => {
      n.isValid = false;
      n.children.forEach(mark);
    };
    mark(this);
  }
  /** Frees the node's resources, as the last step of life.ts. Whoever still holds the node may go on reading and setting; it has no effect. */
  release() {
    Node.alive--;
    this.isReleased = true;
    this.isValid = false;
    this.parent?.take(this);
    this.off();
    this.view.removeFromParent();
    this.view.disableRenderGroup();
  }

  child(name: string): Node | null {
    return this.children.find(c => c.name === name) ?? null;
  }
  /** The first node below of that name, or along a path a/b/c. */
  find(name: string): Node | null {
    if (name.includes('/')) return name.split('/').reduce<Node | null>((n, part) => n?.child(part) ?? null, this);
    for (const c of this.children) {
      const found = c.name === name ? c : c.find(name);
      if (found) return found;
    }
    return null;
  }

  // ---- components ----

  add<C extends Component>(type: new () => C): C {
    const c = new type();
    c.node = this;
    this.components.push(c);
    c.attached();
    if (this.activeInHierarchy) wakeAll([c]);
    return c;
  }
  get<C extends Component>(type: Class<C>): C | null {
    for (const c of this.components) if (c instanceof type && !c.isDoomed) return c;
    return null;
  }
  getAll<C extends Component>(type: Class<C>): C[] {
    return this.components.filter((c): c is C => c instanceof type && !c.isDoomed);
  }
  /** The first component of a type on this node or below. */
  getInChildren<C extends Component>(type: Class<C>): C | null {
    let found = this.get(type);
    for (let i = 0; !found && i < this.children.length; i++) found = this.children[i]!.getInChildren(type);
    return found;
  }
  forget(c: Component) {
    const i = this.components.indexOf(c);
    if (i >= 0) this.components.splice(i, 1);
    return i >= 0;
  }

  // ---- place ----

  get x() {
    return this.px;
  }
  set x(x: number) {
    this.setPosition(x, this.py);
  }
  get y() {
    return this.py;
  }
  set y(y: number) {
    this.setPosition(this.px, y);
  }
  setPosition(x: number, y: number) {
    if (x === this.px && y === this.py) return;
    this.px = x;
    this.py = y;
    this.view.position.set(x, -y);
    if (this.listeners) this.emit('move', this);
  }
  get scaleX() {
    return this.view.scale.x;
  }
  set scaleX(x: number) {
    this.setScale(x, this.scaleY);
  }
  get scaleY() {
    return this.view.scale.y;
  }
  set scaleY(y: number) {
    this.setScale(this.scaleX, y);
  }
  /** The scale of both axes; reading gives the horizontal one. */
  get scale() {
    return this.view.scale.x;
  }
  set scale(s: number) {
    this.setScale(s);
  }
  setScale(x: number, y = x) {
    this.view.scale.set(x, y);
    this.parent?.arranger?.();
  }
  /** The rotation in degrees, counter-clockwise. */
  get angle() {
    return this.degrees;
  }
  set angle(degrees: number) {
    this.degrees = degrees;
    this.view.rotation = -degrees * RAD;
  }
  /** The opacity, 0 to 255, for the whole subtree. */
  get opacity() {
    return Math.round(this.view.alpha * 255);
  }
  set opacity(o: number) {
    this.view.alpha = Math.max(0, Math.min(255, o)) / 255;
  }

  get width() {
    this.unsized?.updateNow();
    return this.w;
  }
  set width(w: number) {
    this.setSize(w, this.h);
  }
  get height() {
    this.unsized?.updateNow();
    return this.h;
  }
  set height(h: number) {
    this.setSize(this.w, h);
  }
  setSize(w: number, h: number) {
    if (w === this.w && h === this.h) return;
    this.w = w;
    this.h = h;
    this.reshaped();
  }
  get anchorX() {
    return this.ax;
  }
  set anchorX(x: number) {
    this.setAnchor(x, this.ay);
  }
  get anchorY() {
    return this.ay;
  }
  set anchorY(y: number) {
    this.setAnchor(this.ax, y);
  }
  setAnchor(x: number, y = x) {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    this.reshaped();
  }
  private reshaped() {
    this.parent?.arranger?.();
    for (const c of this.components) c.resized();
    if (this.listeners) this.emit('size', this);
  }

  /** A point of this node in the world: design units from the middle of the screen. */
  toWorld(x = 0, y = 0): { x: number; y: number } {
    for (let n: Node | null = this; n; n = n.parent) {
      x *= n.scaleX;
      y *= n.scaleY;
      if (n.degrees) {
        const r = n.degrees * RAD;
        [x, y] = [x * Math.cos(r) - y * Math.sin(r), x * Math.sin(r) + y * Math.cos(r)];
      }
      x += n.px;
      y += n.py;
    }
    return { x, y };
  }
  /** A point of the world as this node sees it. */
  toLocal(wx: number, wy: number): { x: number; y: number } {
    const p = this.parent ? this.parent.toLocal(wx, wy) : { x: wx, y: wy };
    return this.fromParent(p.x, p.y);
  }
  /** A point of the parent as this node sees it. */
  fromParent(x: number, y: number): { x: number; y: number } {
    const r = this.degrees * RAD;
    const c = Math.cos(r);
    const s = Math.sin(r);
    const dx = x - this.px;
    const dy = y - this.py;
    return { x: (dx * c + dy * s) / (this.scaleX || 1), y: (dy * c - dx * s) / (this.scaleY || 1) };
  }
  /** The upright box round this node's own size, or round a part of it, in the world: left, bottom, width, height. */
  worldBox(l = -this.ax * this.width, b = -this.ay * this.height, w = this.width, h = this.height) {
    // one walk up does for two corners; only what is turned needs all four
    let x0 = l;
    let y0 = b;
    let x1 = l + w;
    let y1 = b + h;
    let above: Node | null = this;
    for (; above && !above.degrees; above = above.parent) {
      const { px, py, scaleX, scaleY } = above;
      x0 = x0 * scaleX + px;
      x1 = x1 * scaleX + px;
      y0 = y0 * scaleY + py;
      y1 = y1 * scaleY + py;
    }
    if (!above) return { x: Math.min(x0, x1), y: Math.min(y0, y1), w: Math.abs(x1 - x0), h: Math.abs(y1 - y0) };
    const corners = [this.toWorld(l, b), this.toWorld(l + w, b), this.toWorld(l, b + h), this.toWorld(l + w, b + h)];
    const xs = corners.map(p => p.x),
      ys = corners.map(p => p.y),
      x = Math.min(...xs),
      y = Math.min(...ys);
    return { x, y, w: Math.max(...xs) - x, h: Math.max(...ys) - y };
  }
  /** Is this point, as the node sees it, within its size? */
  contains(x: number, y: number) {
    const { width: w, height: h } = this;
    const u = x + this.ax * w;
    const v = y + this.ay * h;
    return u >= 0 && v >= 0 && u <= w && v <= h;
  }

  // ---- events ----

  on<T extends EventName>(type: T, fn: (event: NodeEvents[T]) => void, target?: object) {
    this.listeners = [...(this.listeners ?? []), { type, fn, target }];
  }
  /** Removes listeners. Without fn: all of that type; without a type: all. */
  off<T extends EventName>(type?: T, fn?: (event: NodeEvents[T]) => void, target?: object) {
    if (!this.listeners) return;
    this.listeners = this.listeners.filter(l => (type && l.type !== type) || (fn && l.fn !== fn) || (target && l.target !== target));
    if (!this.listeners.length) this.listeners = null;
  }
  emit<T extends EventName>(type: T, event: NodeEvents[T]) {
    // on() and off() make a new list, so listeners may come and go meanwhile
    const { listeners } = this;
    for (let i = 0; listeners && i < listeners.length; i++) {
      if (listeners[i].type !== type) continue;
      try {
        listeners[i].fn.call(listeners[i].target, event as never);
      } catch (error) {
        platform.report(error);
      }
    }
  }
  get listenerCount() {
    return this.listeners?.length ?? 0;
  }
  /** The scroll view on this node, which may take a touch away from what is inside it. */
  grabber: Grabber | null = null;
  /** Whether touches outside of its size reach nothing inside. */
  clipsTouches = false;
  /** A moving picture, such as a battlefield: nobody taps or reads what is in it, so whatever looks for buttons and words passes it by. */
  get isScenery() {
    return this.isPicture;
  }
  /** Drawn in batches of its own: what stands still in it needn't be put together again when the whole moves. */
  set isScenery(on: boolean) {
    this.isPicture = this.view.isRenderGroup = on;
  }
  private isPicture = false;
  /** On its way out or parked beside the screen: touches find what lies beneath. */
  isLeaving = false;
  hears(type: EventName): boolean {
    return !!this.listeners?.some(l => l.type === type);
  }
  /** Does a touch stop at this node? */
  get catchesTouches() {
    return !!this.grabber || !!this.listeners?.some(l => l.type.startsWith('touch') || l.type === 'click');
  }

  // ---- drawing ----

  /** Adds a component's own picture: above the earlier ones of this node, below its children. */
  draw(picture: Container) {
    this.view.addChildAt(picture, this.drawn++);
  }
  /** Destroys such a picture. */
  undraw(picture: Container) {
    if (picture.parent === this.view) this.drawn--;
    picture.destroy();
  }
}

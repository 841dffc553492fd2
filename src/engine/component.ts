// Base of all components, which give a node its behaviour. Subclasses override the hooks and call super.
import { clock } from './clock';
import type { Node } from './node';

// biome-ignore lint/suspicious/noExplicitAny: abstract classes and classes of any fields
export type Class<C> = abstract new (...args: any[]) => C;

export class Component {
  node!: Node;
  private isSwitchedOn = true;
  /** How far the hooks have run: kept by life.ts. */
  stage: 'new' | 'preloaded' | 'loaded' | 'started' = 'new';
  isOn = false;
  isDoomed = false;
  /** The properties that the layout set on this component. */
  authored: Readonly<Record<string, unknown>> = {};

  /** The component's own switch; onEnable and onDisable follow it while the node is active. */
  get enabled() {
    return this.isSwitchedOn;
  }
  set enabled(on: boolean) {
    if (on === this.isSwitchedOn) return;
    this.isSwitchedOn = on;
    if (this.node) switched(this);
  }
  /** False from the moment that the node or the component is destroyed. */
  get isValid() {
    return !this.isDoomed && this.node.isValid;
  }
  get isResting() {
    return !this.isOn;
  }

  /** Called when the component is added to its node, before any hook and whether the node is active or not. For the engine's own components. */
  attached() {}
  /** Called when the component is removed for good: releases what attached() took. */
  detached() {}
  /** The node's size or anchor changed. */
  resized() {}
  __preload() {}
  onLoad() {}
  onEnable() {}
  start() {}
  update(_dt: number) {}
  onDisable() {}
  onDestroy() {}

  get<C extends Component>(type: Class<C>): C | null {
    return this.node.get(type);
  }
  /** Destroys the component at the end of the frame, as with a node. */
  destroy() {
    if (this.isDoomed) return;
    this.isDoomed = true;
    doomed(this);
  }

  /** Calls fn(seconds since its last call) every interval seconds, 1 + repeat times, first after delay. Pauses while the component is inactive. */
  schedule(fn: (dt: number) => void, interval = 0, repeat = Number.POSITIVE_INFINITY, delay = interval) {
    if (!this.node.isReleased) clock.schedule(fn, interval, this, repeat, delay);
  }
  scheduleOnce(fn: (dt: number) => void, delay = 0) {
    this.schedule(fn, 0, 0, delay);
  }
  unschedule(fn: (dt: number) => void) {
    clock.unschedule(fn, this);
  }
  unscheduleAll() {
    clock.unscheduleAll(this);
  }
}

// life.ts fills these in, which avoids an import cycle between it and this class.
let switched: (c: Component) => void;
let doomed: (c: Component) => void;
export const live = (by: { switched: typeof switched; doomed: typeof doomed }) => {
  ({ switched, doomed } = by);
};

const classes = new Map<string, new () => Component>();
/** Makes a component known to layouts by name. */
export const registerComponent = (name: string, type: new () => Component) => void classes.set(name, type);
export const componentClass = (name: string) => classes.get(name) ?? null;

// The components' life cycle: preload, load and enable of a whole subtree, start before the first update, destruction at the end of the frame.
import { clock } from './clock';
import { Component, live } from './component';
import type { Node } from './node';
import { platform } from './platform';

const starting = new Set<Component>();
const updating = new Set<Component>();
let doomed = new Set<Node | Component>();

type Hook = '__preload' | 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';
function call(c: Component, hook: Hook) {
  try {
    c[hook]();
  } catch (error) {
    platform.report(error);
  }
}

function collect(node: Node, into: Component[]) {
  node.activeInHierarchy = true;
  into.push(...node.components);
  for (const child of node.children) if (child.active && !child.activeInHierarchy) collect(child, into);
}

/** Runs the hooks of a subtree that has become active. Each stage is finished for the whole subtree before the next begins. */
export function wake(node: Node) {
  const found: Component[] = [];
  collect(node, found);
  wakeAll(found);
}

export function wakeAll(found: readonly Component[]) {
  const alive = (c: Component) => c.isValid && c.node.activeInHierarchy;
  for (const c of found)
    if (c.stage === 'new' && alive(c)) {
      c.stage = 'preloaded';
      call(c, '__preload');
    }
  for (const c of found)
    if (c.stage === 'preloaded' && alive(c)) {
      c.stage = 'loaded';
      call(c, 'onLoad');
    }
  for (const c of found) if (alive(c)) follow(c);
}

/** Disables the components of a subtree that is no longer active. */
export function rest(node: Node) {
  const found: Component[] = [];
  const visit = (n: Node) => {
    if (!n.activeInHierarchy) return;
    n.activeInHierarchy = false;
    found.push(...n.components);
    n.children.forEach(visit);
  };
  visit(node);
  found.forEach(follow);
}

/** Lets a component's enable state follow its switch and its node. */
function follow(c: Component) {
  const on = c.enabled && c.isValid && c.node.activeInHierarchy && (c.stage === 'loaded' || c.stage === 'started');
  if (on === c.isOn) return;
  c.isOn = on;
  if (on) {
    if (c.stage === 'loaded') starting.add(c);
    if (c.update !== Component.prototype.update) updating.add(c);
    call(c, 'onEnable');
  } else {
    starting.delete(c);
    updating.delete(c);
    call(c, 'onDisable');
  }
}

/** Schedules a node or component for destruction at the end of the frame. */
export function doom(what: Node | Component) {
  doomed.add(what);
}
live({ switched: follow, doomed: doom });

function finish(c: Component) {
  follow(c);
  if (c.stage === 'loaded' || c.stage === 'started') call(c, 'onDestroy');
  clock.unscheduleAll(c);
  c.detached();
}
function bury(node: Node) {
  for (const child of [...node.children]) bury(child);
  for (const c of [...node.components]) finish(c);
  node.emit('destroy', node);
  node.release();
}

export function buryDoomed() {
  while (doomed.size) {
    const now = doomed;
    doomed = new Set();
    for (const what of now) {
      if (!(what instanceof Component)) {
        if (!what.isReleased) bury(what);
      } else if (what.node.forget(what)) finish(what);
    }
  }
}

clock.addSystem(10, dt => {
  for (const c of starting) {
    starting.delete(c);
    c.stage = 'started';
    call(c, 'start');
  }
  for (const c of updating) {
    if (c.stage !== 'started') continue;
    try {
      c.update(dt);
    } catch (error) {
      platform.report(error);
    }
  }
});
clock.addSystem(90, buryDoomed);

// Copies a live node with all below it.
import type { Component } from './component';
import type { Node } from './node';

type Fields = Record<string, unknown>;

/** Copies a node as it looks now, into nodes from `make`. The game's components begin anew, with what their layout gave them and with their parts. */
export function cloneNode(original: Node, make: (name: string) => Node): Node {
  const copies = new Map<unknown, unknown>();
  const pairs: [from: Component, to: Component][] = [];

  function copy(from: Node): Node {
    const to = make(from.name);
    copies.set(from, to);
    to.setPosition(from.x, from.y);
    to.setAnchor(from.anchorX, from.anchorY);
    to.setSize(from.width, from.height);
    to.setScale(from.scaleX, from.scaleY);
    to.restingScale = from.restingScale;
    to.angle = from.angle;
    to.opacity = from.opacity;
    to.active = from.active;
    for (const child of from.children) if (child.isValid && !child.isMadeByComponent) to.addChild(copy(child));
    for (const c of from.components) {
      if (c.isDoomed) continue;
      const made = to.add(c.constructor as new () => Component);
      made.enabled = c.enabled;
      copies.set(c, made);
      pairs.push([c, made]);
    }
    return to;
  }
  const root = copy(original);

  // what lies within the copied nodes is replaced by its copy, all else stays the same
  const follow = (value: unknown): unknown => {
    if (copies.has(value)) return copies.get(value);
    if (Array.isArray(value)) return value.map(follow);
    return value;
  };
  for (const [from, to] of pairs) {
    const target = to as unknown as Fields;
    const { settings, authored } = from as Component & { settings?: Fields };
    for (const key in authored) target[key] = follow((from as unknown as Fields)[key]);
    for (const key in settings) target[key] = follow(settings[key]);
    for (const [key, value] of Object.entries(from)) {
      if (key !== 'node' && copies.has(value)) target[key] = copies.get(value);
    }
  }
  return root;
}

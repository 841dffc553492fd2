// Builds nodes from a layout.
import type { Prefab } from './assets';
import type { NodeData } from './bundle';
import { componentClass } from './component';
import { hold } from './hold';
import { isLink } from './layout';
import { Node } from './node';
import { platform } from './platform';

/**
 * Builds the nodes and fills the fields that are Parts, nested layouts included. The hooks run once it is in the scene.
 * With a part's name only that part is built: so a layout can hold a stock of pieces for things that are put together as needed.
 */
export function instantiate(prefab: Prefab, part?: string): Node {
  // Holds this layout's own names only, because a nested layout is built by its own call with its
  // own map. When two parts share a name, the later one wins.
  const named = new Map<string, Node>();
  // Links wait here until the whole tree stands, since one may point to a part that is built after
  // it.
  const links: (() => void)[] = [];
  const parts: [data: NodeData, node: Node][] = [];

  function build(data: NodeData): Node {
    const within = data.prefab && prefab.nested.get(data.prefab);
    const node = within ? instantiate(within) : new Node();
    node.name = data.name;
    const { x, y, w, h, ax, ay, sx, sy, angle, opacity, off } = data.place;
    node.setPosition(x, y);
    if (ax !== undefined) node.setAnchor(ax, ay);
    // A nested layout keeps the size of its own root when the place gives 0 by 0.
    if (w || h || !within) node.setSize(w, h);
    if (sx !== undefined || sy !== undefined) node.setScale(sx ?? 1, sy ?? 1);
    if (sy !== undefined) node.restingScale = Math.abs(sy);
    if (angle) node.angle = angle;
    if (opacity !== undefined) node.opacity = opacity;
    if (off) node.active = false;
    named.set(data.name, node);
    if (data.part !== undefined) parts.push([data, node]);
    for (const child of data.children ?? []) node.addChild(build(child));
    for (const [name, props] of data.components ?? []) equip(node, name, props);
    // A nested root may already follow the edges from its own build, so calling this without hold
    // data stops that.
    if (data.hold || within) hold(node, data.hold);
    return node;
  }

  function equip(node: Node, name: string, props: Readonly<Record<string, unknown>>) {
    const type = componentClass(name);
    if (!type) return platform.report(new Error(`${prefab.path}: no component is called ${name}`));
    // A component that the nested layout already brought is reused, so these properties go on top
    // of its own.
    const component = node.get(type) ?? node.add(type);
    component.authored = { ...component.authored, ...props };
    for (const key in props) {
      const value = props[key];
      // One link in a list defers the whole list. Other objects are cloned, so that no two
      // instances share the layout's data.
      if (Array.isArray(value) ? value.some(isLink) : isLink(value)) links.push(() => Object.assign(component, { [key]: follow(value) }));
      else (component as unknown as Record<string, unknown>)[key] = typeof value === 'object' ? structuredClone(value) : value;
    }
  }
  const follow = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(follow);
    if (!isLink(value)) return value;
    return value.$part ? named.get(value.$part) : prefab.nested.get(value.$prefab!);
  };

  const data = part ? prefab.data.root.children?.find(child => child.name === part) : prefab.data.root;
  if (!data) throw new Error(`${prefab.path}: there is no part ${part}`);
  const root = build(data);
  root.layout = prefab.path;
  for (const link of links) link();
  // A single piece has no owner whose fields could be filled, but its links are already set, with
  // undefined for parts outside it.
  if (part) return root;
  const owner = root.components[0] as unknown as Record<string, unknown> | undefined;
  if (!owner) return root;
  for (const [{ name, part: component, item }, node] of parts) {
    const given = component ? getPart(node, component) : node;
    // With item ['rows', 2] the part lands in owner.rows[2], and the list is made if the field is
    // still empty.
    if (item) ((owner[item[0]] ??= []) as unknown[])[item[1]] = given;
    else owner[name] = given;
  }
  return root;
}

/**
 * Searches from the part's node; an unregistered name gives undefined, which then ends up in the
 * owner's field.
 */
function getPart(node: Node, component: string) {
  const type = componentClass(component);
  return type && node.getInChildren(type);
}

// Turns a layout as it is written into the form that lies in a bundle: a tree with places relative to the parent.
import type { NodeData, PrefabData } from './bundle';
import { type AnySpec, isLink, type Place, type Prefab } from './layout';
import { openAtSeam } from './seam';

const SCREEN = [720, 1280] as const;
type Specs = Readonly<Record<string, AnySpec>>;
/** A node with where its anchor stands, counted from the root's left upper corner, y upwards. */
interface Stand {
  data: NodeData;
  x: number;
  y: number;
}

/** `texts` are the ids of texts by the names that the layout may use; other words stand as they are. */
export function compile(prefab: Prefab, texts?: ReadonlyMap<string, number>): PrefabData {
  // Filled during the whole walk, inner parts included. As sets they name a path once, however
  // many nodes use it.
  const pictures = new Set<string>();
  const figures = new Set<string>();
  const prefabs = new Set<string>();
  const places = new Map<NodeData, Place>();
  // Typed to return never, so `?? fail(...)` leaves a value that can't be undefined.
  const fail = (name: string, what: string): never => {
    throw new Error(`${prefab.path}, ${name}: ${what}`);
  };

  function components(name: string, source: Readonly<Record<string, object>>): [string, Record<string, unknown>][] {
    return Object.entries(source).map(([component, props]) => {
      const out: Record<string, unknown> = {};
      for (const [key, value] of Object.entries(props)) {
        if (value === undefined) continue;
        if (typeof value === 'function') fail(name, `${component}.${key} is a function`);
        // With the name title known as 7, text: 'title' becomes textId: 7. A word without an id
        // keeps its key, and an id of 0 counts as none.
        const id = key === 'text' || key === 'hint' ? texts?.get(value) : undefined;
        if (id) out[`${key}Id`] = id;
        else out[key] = value;
        for (const link of Array.isArray(value) ? value : [value]) if (isLink(link) && link.$prefab) prefabs.add(link.$prefab);
      }
      if (component === 'Sprite' && out.path) pictures.add(out.path as string);
      if (component === 'Skeleton' && out.path) figures.add(out.path as string);
      return [component, out];
    });
  }

  // Makes one node, hangs it into its holder and returns the place where others may stand in it.
  // With inner parts that is their slot, or the node itself if no slot is named. Inner parts are
  // filled with counts false, so they carry neither part nor item.
  function stand(name: string, spec: AnySpec, holder: Stand, counts: boolean, item?: NodeData['item']): Stand {
    const { data, x, y } = placed(name, spec.place, holder);
    places.set(data, spec.place);
    if (counts) data.part = spec.main ?? '';
    if (counts && item) data.item = item;
    if (spec.prefab) prefabs.add((data.prefab = spec.prefab));
    const made = components(name, spec.components);
    if (made.length) data.components = made;
    (holder.data.children ??= []).push(data);
    return spec.inner ? fill(spec.inner, { data, x, y }, false, spec.slot) : { data, x, y };
  }

  /** Builds parts that stand beside each other; returns the one that takes in what is put into their holder. */
  function fill(written: Specs, holder: Stand, counts: boolean, slot?: string): Stand {
    // A spec with each is spread into numbered parts: coin with two entries becomes coin_1 and
    // coin_2, whose items are [coin, 0] and [coin, 1]. Names count from 1, items from 0.
    const specs: Record<string, AnySpec> = {};
    const items = new Map<string, NodeData['item']>();
    for (const [field, spec] of Object.entries(written)) {
      if (!spec.each) specs[field] = spec;
      spec.each?.forEach((one, index) => {
        specs[`${field}_${index + 1}`] = one;
        items.set(`${field}_${index + 1}`, [field, index]);
      });
    }
    const made = new Map<string, Stand>();
    // Makes the holder before the part, whatever the order in the layout, and remembers each so
    // that none is made twice. `asked` is the chain of parts that wait for this one: if a stands
    // in b and b in a, the second call for a finds itself there and fails instead of recursing for
    // ever.
    const make = (name: string, asked: readonly string[]): Stand => {
      const known = made.get(name);
      if (known) return known;
      const spec = specs[name] ?? fail(asked.at(-1) ?? name, `there is no part ${name} to stand in`);
      if (asked.includes(name)) fail(name, 'stands in itself');
      const within = spec.place.in ? make(spec.place.in, [...asked, name]) : holder;
      const self = stand(name, spec, within, counts, items.get(name));
      made.set(name, self);
      return self;
    };
    for (const name in specs) make(name, []);
    return slot ? (made.get(slot) ?? fail(slot, 'there is no such inner part')) : holder;
  }

  const place = prefab.place;
  const [left, top] = place.box ?? [0, 0];
  const [w, h] = place.box ? [place.box[2], place.box[3]] : (place.size ?? SCREEN);
  const [ax, ay] = place.anchor ?? [0.5, 0.5];
  // The box is taken out, so its corner doesn't move the root: only `at` does. The corner counts
  // in the next step, where the parts' boxes are measured from the same origin as the root's.
  const { data } = placed(prefab.path.slice(prefab.path.lastIndexOf('/') + 1), { ...place, box: undefined, size: [w, h] }, { x: 0, y: 0 });
  // the layout's own component comes first: it receives the parts
  data.components = components('root', { ...(prefab.root && { [prefab.root]: {} }), ...prefab.components });
  fill(prefab.parts, { data, x: left + ax * w, y: -(top + (1 - ay) * h) }, true);
  // Has to follow fill, which enters the parts in `places`; set() adds the root and hands over the
  // same map.
  openAtSeam(data, top + (1 - ay) * h, places.set(data, place));
  return { root: data, pictures: [...pictures], figures: [...figures], prefabs: [...prefabs] };
}

/**
 * A box counts from the root's corner with y downwards, `at` from the holder's anchor with y
 * upwards. Box [100, 200, 50, 40] with its anchor in the middle stands at 125, -220; in a holder
 * at 360, -640 its place becomes -235, 420.
 */
function placed(name: string, place: Place, holder: Pick<Stand, 'x' | 'y'>): Stand {
  const [ax, ay] = place.anchor ?? [0.5, 0.5];
  const [w, h] = place.box ? [place.box[2], place.box[3]] : (place.size ?? [0, 0]);
  const x = place.box ? place.box[0] + ax * w : holder.x + (place.at?.[0] ?? 0);
  const y = place.box ? -(place.box[1] + (1 - ay) * h) : holder.y + (place.at?.[1] ?? 0);
  const [sx, sy] = typeof place.scale === 'number' ? [place.scale, place.scale] : (place.scale ?? [1, 1]);
  const data: NodeData = { name, place: { x: x - holder.x, y: y - holder.y, w, h } };
  const p = data.place;
  if (place.anchor) {
    p.ax = ax;
    p.ay = ay;
  }
  // Values are written only where they differ from scale 1, angle 0, opacity 255 and active, so a
  // missing key means just that.
  if (sx !== 1) p.sx = sx;
  if (sy !== 1) p.sy = sy;
  if (place.angle) p.angle = place.angle;
  if (place.opacity !== undefined && place.opacity !== 255) p.opacity = place.opacity;
  if (place.active === false) p.off = true;
  return { data, x, y };
}

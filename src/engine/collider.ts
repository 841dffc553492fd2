// Colliders: circles that report when they begin and cease to touch. Contacts only: nothing is pushed.
import { clock } from './clock';
import { registerComponent } from './component';
import type { Node } from './node';
import { Listeners } from './platform';
import { withSettings } from './settings';

type Contact = [self: Collider, other: Collider];

/** The colliders that are switched on, by group. */
const groups = new Map<number, Collider[]>();
/** Pairs of groups that touch. */
const meetings: [number, number][] = [];

const meets = (a: number, b: number) => meetings.some(([first, second]) => (first === a && second === b) || (first === b && second === a));

/** From now on colliders of this group touch those of the others, which may include itself. All else passes through. */
export function letTouch(group: number, ...others: number[]) {
  for (const other of others) if (!meets(group, other)) meetings.push([group, other]);
}

export class Collider extends withSettings({
  /** Radius and middle as the node sees them: they grow, turn and mirror with it. */
  radius: 10,
  offsetX: 0,
  offsetY: 0,
  group: 1,
}) {
  /** The colliders that this one touches now, in the order of meeting. */
  readonly touching: Collider[] = [];
  /** The circle in the world, as of the last search. */
  readonly circle = { x: 0, y: 0, radius: 0 };
  private readonly begins = new Listeners<Contact>();
  private readonly ends = new Listeners<Contact>();
  private listed: Collider[] | null = null;

  onBegin(fn: (...contact: Contact) => void) {
    return this.begins.add(fn);
  }
  /** Listens for the end of contacts. Every contact ends: also when one of the two is switched off, destroyed or changes to a group that passes through. */
  onEnd(fn: (...contact: Contact) => void) {
    return this.ends.add(fn);
  }

  override onEnable() {
    this.listed = groups.get(this.group) ?? [];
    groups.set(this.group, this.listed);
    this.listed.push(this);
  }
  override onDisable() {
    this.unlist();
    while (this.touching.length) this.part(this.touching[0]);
  }
  override changed(key: keyof Collider['settings']) {
    if (key !== 'group' || !this.listed) return;
    this.unlist();
    this.onEnable();
    for (const other of [...this.touching]) if (!meets(this.group, other.group)) this.part(other);
  }
  private unlist() {
    if (this.listed) remove(this.listed, this);
    this.listed = null;
  }

  /** Begins a contact, unless an earlier contact of the same search has disabled or destroyed either collider. */
  meet(other: Collider) {
    if (!this.isOn || !other.isOn || !this.isValid || !other.isValid || !meets(this.group, other.group)) return;
    this.touching.push(other);
    other.touching.push(this);
    this.begins.call(this, other);
    if (other.touching.includes(this)) other.begins.call(other, this);
  }
  part(other: Collider) {
    if (!remove(this.touching, other)) return;
    remove(other.touching, this);
    this.ends.call(this, other);
    other.ends.call(other, this);
  }

  /** Works out the circle. Like toWorld of the node, but without garbage: a crowd does this in every frame. */
  place() {
    let { offsetX: x, offsetY: y, radius } = this.settings;
    for (let n: Node | null = this.node; n; n = n.parent) {
      const { scaleX, scaleY, angle } = n;
      const cos = angle ? Math.cos((angle * Math.PI) / 180) : 1;
      const sin = angle ? Math.sin((angle * Math.PI) / 180) : 0;
      const along = x * scaleX;
      const up = y * scaleY;
      x = along * cos - up * sin + n.x;
      y = along * sin + up * cos + n.y;
      radius *= Math.max(Math.abs(scaleX), Math.abs(scaleY));
    }
    this.circle.x = x;
    this.circle.y = y;
    this.circle.radius = radius;
  }
}

function remove<T>(list: T[], item: T) {
  const at = list.indexOf(item);
  if (at < 0) return false;
  list.copyWithin(at, at + 1).pop();
  return true;
}

function overlap({ circle: a }: Collider, { circle: b }: Collider) {
  const dx = a.x - b.x;
  const dy = a.y - b.y;
  const reach = a.radius + b.radius;
  return dx * dx + dy * dy < reach * reach;
}

/**
 * Tells of the contacts that have ended and begun since the last search. Runs after the updates of every frame; who moves things in several steps calls it after each.
 * It tries every pair of two groups that touch: for some hundred circles that is faster than any index.
 */
export function findContacts() {
  if (!meetings.length) return;
  const parted: Contact[] = [];
  const met: Contact[] = [];
  for (const all of groups.values()) for (const one of all) one.place();
  for (const [first, second] of meetings) {
    const ones = groups.get(first);
    const others = groups.get(second);
    if (!ones || !others) continue;
    for (let i = 0; i < ones.length; i++) {
      const one = ones[i];
      for (const other of one.touching) if (!overlap(one, other)) parted.push([one, other]);
      for (let k = first === second ? i + 1 : 0; k < others.length; k++)
        if (overlap(one, others[k]) && !one.touching.includes(others[k])) met.push([one, others[k]]);
    }
  }
  for (const [one, other] of parted) one.part(other);
  for (const [one, other] of met) one.meet(other);
}
clock.addSystem(15, findContacts);

registerComponent('Collider', Collider);

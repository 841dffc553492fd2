// A tap belongs to what the player saw. What has just come under his finger, or now says something else, takes no tap until he can have seen it.
import { clock } from './clock';
import { Label } from './label';
import type { Node } from './node';
import { RichText } from './richtext';
import { scene } from './scene';

/** Seconds between two glances at the screen. */
const PACE = 0.1;
/** Seconds from the first glance at something new to the first tap that it takes. With the wait for that glance, they are half a second. */
const REST = 0.45;
/** Whatever reaches this far from the middle of the screen on both sides is the ground of a pop-up or view. */
const GROUND = 300;

interface Box {
  left: number;
  right: number;
  low: number;
  high: number;
}
/** Something that a tap can be meant for. */
interface Thing {
  node: Node;
  box: Box;
  /** What stands on it, and what stands around it in its layout. Layouts within that one have words of their own, and so has what is passing. */
  words: string;
  page: { words: string };
  /** When it has last jumped. What moves on slowly is followed by the eye. */
  since: number;
  outer: Thing | null;
}
interface Glance {
  time: number;
  /** The topmost first, as touches find them. */
  things: Thing[];
}

/** Real seconds, however fast the game runs. */
let time = 0;
/** The newest last, back to what a player can have seen. */
let glances: Glance[] = [];

clock.addSystem(96, dt => {
  time += dt / clock.timeScale;
  if (time - (glances.at(-1)?.time ?? -1) < PACE - 1e-6) return;
  const oldest = glances.findLastIndex(isSeen);
  glances = [...glances.slice(Math.max(0, oldest)), look()];
});
const isSeen = (glance: Glance) => glance.time <= time - REST + 1e-6;

const EVERYWHERE: Box = { left: -1e9, right: 1e9, low: -1e9, high: 1e9 };
const holds = ({ left, right, low, high }: Box, x: number, y: number) => x >= left && x <= right && y >= low && y <= high;
const isGround = ({ box }: Thing) => holds(box, GROUND, GROUND) && holds(box, -GROUND, -GROUND);

function look(): Glance {
  const things: Thing[] = [];
  const before = new Map(glances.at(-1)?.things.map(thing => [thing.node, thing]));
  function visit(node: Node, outerPage: Thing['page'], outer: Thing | null, window: Box) {
    if (!node.active || !node.isValid || node.isLeaving || node.isScenery) return;
    const page = node.layout || node.isPassing ? { words: '' } : outerPage;
    const isThing = node.hears('click');
    let box = window;
    if (isThing || node.clipsTouches) {
      const { x, y, w, h } = node.worldBox();
      box = { left: Math.max(x, window.left), right: Math.min(x + w, window.right), low: Math.max(y, window.low), high: Math.min(y + h, window.high) };
    }
    const thing = isThing ? { node, box, words: '', page, since: time, outer } : outer;
    for (const part of node.components) {
      if (!(part instanceof Label || part instanceof RichText)) continue;
      page.words += part.text;
      for (let holder = thing; holder; holder = holder.outer) holder.words += part.text;
    }
    for (let i = node.children.length - 1; i >= 0; i--) visit(node.children[i], page, thing, node.clipsTouches ? box : window);
    if (!thing || !isThing) return;
    const old = before.get(node);
    if (old && isNear(old, thing)) thing.since = old.since;
    things.push(thing);
  }
  visit(scene.current, { words: '' }, null, EVERYWHERE);
  return { time, things };
}

/** Has it moved by less than half its size? */
function isNear({ box: from }: Thing, { box: to }: Thing): boolean {
  const [right, up] = [to.left + to.right - from.left - from.right, to.low + to.high - from.low - from.high];
  return Math.abs(right) <= to.right - to.left && Math.abs(up) <= to.high - to.low;
}
/** The same node; or another in its place, since a list may have drawn itself anew. A new pop-up's ground is never that of the last. */
const isHeir = (then: Thing, now: Thing) => isNear(then, now) && (then.node === now.node || (then.node.name === now.node.name && !isGround(now)));

/** Words without numbers and colours: prices rise and clocks run, and the button remains the same. */
const gist = (words: string) => words.replace(/<[^>]*>|\d[\d.,:]*\s?[KMBT万亿萬億]?|\s/g, '');
const reads = (a: string, b: string) => a === b || gist(a) === gist(b);

/** A finger comes down here. The result tells of a node, now or later, whether the player had seen by then what it is and says. */
export function sightAt(x: number, y: number): (node: Node) => boolean {
  const then = glances.findLast(isSeen);
  return node => {
    for (let holder: Node | null = node; holder; holder = holder.parent) if (holder.grabber?.isFollowed) return true;
    const { things } = look();
    const now = things.find(thing => thing.node === node);
    if (!then || !now) return false;
    // whatever was there itself takes nobody else's place, though a neighbour may have its name
    const itself = then.things.find(old => old.node === node && (isNear(old, now) || now.since <= then.time));
    for (const old of then.things) {
      const isSame = itself ? old === itself : isHeir(old, now);
      if (isSame) return reads(old.words, now.words) && reads(old.page.words, now.page.words);
      // it lay above and has gone, and the tap may have been meant for it
      if (holds(old.box, x, y) && !things.some(thing => isHeir(old, thing))) return false;
    }
    return false;
  };
}

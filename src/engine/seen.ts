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
  /** What stands on it: the texts of its glance from one number to another. */
  from: number;
  to: number;
  /** The layout that it belongs to. */
  page: Node;
  /** When it has last jumped. What moves on slowly is followed by the eye. */
  since: number;
}
interface Glance {
  time: number;
  /** The topmost first, as touches find them. */
  things: Map<Node, Thing>;
  /** All that can be read, and the layout in which each text stands. Layouts within that one have words of their own, and so has what is passing. */
  texts: string[];
  pages: Node[];
}

/** Real seconds, however fast the game runs. */
let time = 0;
/** The newest last, back to what a player can have seen. */
let glances: Glance[] = [];
/** The button whose tap the server has answered last, and when. */
let answered = { name: '', time: 0 };
export const noteAnswer = ({ name }: Node): void => void (answered = { name, time });

clock.addSystem(96, dt => {
  time += dt / clock.timeScale;
  if (time - (glances.at(-1)?.time ?? -1) < PACE - 1e-6) return;
  const oldest = glances.findLastIndex(isSeen);
  glances = [...glances.slice(Math.max(0, oldest)), look()];
});
const isSeen = (glance: Glance) => glance.time <= time - REST + 1e-6;

const EVERYWHERE: Box = { left: -1e9, right: 1e9, low: -1e9, high: 1e9 };
const holds = ({ left, right, low, high }: Box, x: number, y: number) => x >= left && x <= right && y >= low && y <= high;
const isGround = (box: Box) => holds(box, GROUND, GROUND) && holds(box, -GROUND, -GROUND);

/** What shows of a node in a window. */
function boxOf(node: Node, { left, right, low, high } = EVERYWHERE): Box {
  const { x, y, w, h } = node.worldBox();
  return { left: Math.max(x, left), right: Math.min(x + w, right), low: Math.max(y, low), high: Math.min(y + h, high) };
}
function look(): Glance {
  const glance: Glance = { time, things: new Map(), texts: [], pages: [] };
  visit(scene.current, glance, scene.current, EVERYWHERE, glances.at(-1));
  return glance;
}
/** This happens ten times a second, mostly in vain. So texts are only noted here, and read when somebody taps. */
function visit(node: Node, glance: Glance, outerPage: Node, window: Box, before?: Glance) {
  if (!node.active || !node.isValid || node.isLeaving || node.isScenery) return;
  const { children, components } = node;
  const { texts } = glance;
  const page = node.layout || node.isPassing ? node : outerPage;
  const isThing = node.hears('click');
  const from = texts.length;
  const box = isThing || node.clipsTouches ? boxOf(node, window) : window;
  for (let i = 0; i < components.length; i++) {
    const part = components[i];
    if (!(part instanceof Label || part instanceof RichText)) continue;
    texts.push(part.text);
    glance.pages.push(page);
  }
  const inside = node.clipsTouches ? box : window;
  for (let i = children.length - 1; i >= 0; i--) visit(children[i], glance, page, inside, before);
  if (!isThing) return;
  const thing = { node, box, from, to: texts.length, page, since: time };
  const old = before?.things.get(node);
  if (old && isNear(old, thing)) thing.since = old.since;
  glance.things.set(node, thing);
}
const wordsOn = ({ texts }: Glance, { from, to }: Thing) => texts.slice(from, to).join('');
const wordsAround = ({ texts, pages }: Glance, { page }: Thing) => texts.filter((_, i) => pages[i] === page).join('');

/** Has it moved by less than half its size? */
function isNear({ box: from }: Thing, { box: to }: Thing): boolean {
  const right = to.left + to.right - from.left - from.right;
  const up = to.low + to.high - from.low - from.high;
  return Math.abs(right) <= to.right - to.left && Math.abs(up) <= to.high - to.low;
}
/** Words without numbers and colours: prices rise and clocks run, and the button remains the same. */
const gist = (words: string) => words.replace(/<[^>]*>|\d[\d.,:]*\s?[KMBT万亿萬億]?|\s/g, '');
const reads = (a: string, b: string) => a === b || gist(a) === gist(b);

/**
 * Do the words beside it tell what it is for? In a row they do, and in a pop-up that has taken the place of the last one. On a whole screen they do only where
 * the server has just answered its tap, since it may offer the next thing.
 */
const isNamedBeside = ({ node, page }: Thing, old: Thing, then: Glance) =>
  page !== old.page || !isGround(boxOf(page)) || (answered.name === node.name && answered.time >= then.time);

/** A finger comes down here. The result tells of a node, now or later, whether the player had seen by then what it is and says. */
export function sightAt(x: number, y: number): (node: Node) => boolean {
  const then = glances.findLast(isSeen);
  return node => {
    for (let holder: Node | null = node; holder; holder = holder.parent) if (holder.grabber?.isFollowed) return true;
    const glance = look();
    const now = glance.things.get(node);
    if (!then || !now) return false;
    // a list may draw itself anew; but what was there before takes nobody else's place, and a new pop-up's ground is never that of the last
    const isHeir = (old: Thing, thing: Thing) =>
      isNear(old, thing) && (old.node === thing.node || (!then.things.has(thing.node) && old.node.name === thing.node.name && !isGround(thing.box)));
    for (const old of then.things.values()) {
      if (isHeir(old, now) || (old.node === node && now.since <= then.time))
        return reads(wordsOn(then, old), wordsOn(glance, now)) && (!isNamedBeside(now, old, then) || reads(wordsAround(then, old), wordsAround(glance, now)));
      // it lay above and has gone, and the tap may have been meant for it
      if (holds(old.box, x, y) && ![...glance.things.values()].some(thing => isHeir(old, thing))) return false;
    }
    return false;
  };
}

// Where a button that floats above all screens is least in the way.
import { Button, Label, type Node, ProgressBar, RichText, Sprite } from '../../engine';
import { sumBy } from '../../rules/maths';

/** How far a button draws behind the edge where a list leaves no room at all. */
const TUCKED = 36;
/** The least and the greatest height of its middle. */
export const [LOWEST, HIGHEST] = [-380, 200];
/** The heights to which it may move aside. */
const HEIGHTS = Array.from({ length: (HIGHEST - LOWEST) / 20 + 1 }, (_, i) => HIGHEST - 20 * i);
/** The shares of another button's area that it may cover: nothing; only where tiles leave no such spot, a little. */
const COVERED = [0, 0.12] as const;
/** The share of its own area that may lie on anything else. */
const HARMLESS = 0.05;
/** The room that words keep around them: many stand on a plate. */
const MARGIN = 10;
/** Pictures up to this size are signs, tiles, name plates or red points; larger ones are scenery and panels, or gauges. Hiding one is less bad than hiding as much text. */
const SIGN = { size: 200, weight: 0.3 };

type Box = ReturnType<Node['worldBox']>;

interface Found {
  /** The strip along the edge in which the button can stand; what lies beside it doesn't matter. */
  left: number;
  right: number;
  buttons: Box[];
  words: Box[];
  signs: Box[];
}
/**
 * Collects the boxes of the visible buttons, texts and small pictures below a node, as far as they lie in the strip. x, y and the scales are those of its parent:
 * asking each node for its box in the world would climb up the whole tree hundreds of times. What is turned counts as if it weren't, but for upright gauges.
 */
function gather(node: Node, found: Found, x = 0, y = 0, scaleX = 1, scaleY = 1): void {
  if (!node.active || node.isScenery || node.isLeaving) return;
  x += scaleX * node.x;
  y += scaleY * node.y;
  scaleX *= node.scaleX;
  scaleY *= node.scaleY;
  let isButton = false;
  let isPicture = false;
  let isGauge = false;
  let words: Label | RichText | null = null;
  const { children, components } = node;
  for (let i = 0; i < components.length; i++) {
    const part = components[i];
    if (part instanceof Sprite) isPicture ||= !!part.path;
    else if (part instanceof Label || part instanceof RichText) words = part;
    else if (part instanceof Button) isButton = true;
    else if (part instanceof ProgressBar) isGauge = true;
  }
  const hasWords = !!words?.text;
  if (isButton || hasWords || isPicture || isGauge) {
    let [w, h] = [scaleX * node.width, scaleY * node.height];
    if (isGauge && node.angle === 90) [w, h] = [h, w];
    const own = { x: x - node.anchorX * w + Math.min(0, w), y: y - node.anchorY * h + Math.min(0, h), w: Math.abs(w), h: Math.abs(h) };
    if (own.x - MARGIN < found.right && own.x + own.w + MARGIN > found.left) {
      if (isButton) found.buttons.push(own);
      if (hasWords) found.words.push(words instanceof Label ? lettersOf(words, own) : own);
      else if (isGauge || Math.max(own.w, own.h) <= SIGN.size) found.signs.push(own);
    }
  }
  for (let i = 0; i < children.length; i++) gather(children[i]!, found, x, y, scaleX, scaleY);
}

/** The box of a label's text, which is often narrower than the label, whose own box is the whole. */
function lettersOf({ node, textWidth, align }: Label, whole: Box): Box {
  const w = (whole.w * textWidth) / (node.width || 1);
  return { ...whole, x: whole.x + (whole.w - w) * { left: 0, center: 0.5, right: 1 }[align] - MARGIN, w: w + 2 * MARGIN };
}

function overlap(upper: Box, lower: Box): number {
  const across = Math.min(upper.x + upper.w, lower.x + lower.w) - Math.max(upper.x, lower.x);
  const up = Math.min(upper.y + upper.h, lower.y + lower.h) - Math.max(upper.y, lower.y);
  return Math.max(0, across) * Math.max(0, up);
}

export interface ButtonSpot {
  x: number;
  y: number;
}

/** The spot at which a floating button hides no other button and the least else: its home if possible, else where it is, else the nearest; last, behind the edge. */
export function freeSpot(node: Node, home: ButtonSpot, now: ButtonSpot): ButtonSpot {
  const layers = node.parent!.children;
  const [w, h] = [node.width, node.height];
  const found: Found = { left: home.x - w / 2, right: home.x + w / 2, buttons: [], words: [], signs: [] };
  for (const layer of layers.slice(0, layers.indexOf(node))) gather(layer, found);
  const heights = [home.y, now.y, ...[...HEIGHTS].sort((a, b) => Math.abs(a - home.y) - Math.abs(b - home.y))];
  for (const share of COVERED) {
    let best = { spot: home, hidden: Number.POSITIVE_INFINITY };
    for (const x of [home.x, home.x + Math.sign(home.x) * TUCKED])
      for (const y of heights) {
        const own = { x: x - w / 2, y: y - h / 2, w, h };
        if (found.buttons.some(button => overlap(own, button) > share * button.w * button.h)) continue;
        const under = (things: Box[]) => sumBy(things, thing => overlap(own, thing));
        const hidden = under(found.words) + SIGN.weight * under(found.signs);
        if (hidden <= HARMLESS * w * h) return { x, y };
        if (hidden < best.hidden) best = { spot: { x, y }, hidden };
      }
    if (best.hidden < Number.POSITIVE_INFINITY) return best.spot;
  }
  return home;
}

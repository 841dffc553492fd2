// What the monkey sees at one glance. Runs inside the client, like the hands.
import { EditBox, finger, Label, type Node, RichText, scene, screen } from '../../src/engine';
import { basecomponent } from '../../src/foundation/basecomponent';
import { hands } from '../hands';

/** Something that a finger reaches, and where. */
export interface Touchable {
  /** Screen, nearest class of the game and the node's name: the same whenever it is met again. */
  key: string;
  node: Node;
  field: EditBox | null;
  x: number;
  y: number;
}
export interface Sight {
  touchables: Touchable[];
  words: [place: string, text: string][];
  /** Paths of the layouts that are shown. */
  layouts: string[];
}

/** The idle screen is parked beyond this x while another view is open. */
const PARKED = -50_000;
/** How many rows of a list count as controls of their own. */
const ROWS = 4;
/** A node with a larger area may be covered in its middle, as the mask of a pop-up is. */
const LARGE = 40_000;
// biome-ignore format: pairs
const SPOTS = [[0.5, 0.5], [0.5, 0.98], [0.02, 0.5], [0.5, 0.02], [0.25, 0.3], [0.75, 0.7]];

export function sight(): Sight {
  const screens = new Set(hands.screens());
  const seen: Sight = { touchables: [], words: [], layouts: [] };
  const twins = new Map<string, number>();

  function visit(node: Node, outerScreen: string, outerOwner: string, isOuterShown: boolean) {
    if (!node.active || node.x < PARKED) return;
    const isShown = isOuterShown && node.opacity > 0;
    const shownOn = screens.has(node.name) ? node.name : outerScreen;
    const owner = node.get(basecomponent)?.constructor.name ?? outerOwner;
    if (node.layout && isShown) seen.layouts.push(node.layout);
    const label = node.get(Label) ?? node.get(RichText);
    if (label && isShown) seen.words.push([`${shownOn}/${node.parent?.name}/${node.name}`, String(label.text)]);
    const spot = node.catchesTouches && spotOn(node);
    if (spot) {
      const name = `${shownOn}/${owner}/${node.name.replace(/\d{3,}/, '#')}`;
      const nth = twins.get(name) ?? 0;
      twins.set(name, nth + 1);
      seen.touchables.push({ key: nth % ROWS ? `${name}[${nth % ROWS}]` : name, node, field: node.get(EditBox), ...spot });
    }
    for (const child of node.children) visit(child, shownOn, owner, isShown);
  }
  visit(scene.current, scene.current.name, '', true);
  return seen;
}

/** A place where a finger reaches the node. */
export function spotOn(node: Node): { x: number; y: number } | undefined {
  const box = node.worldBox();
  const [halfWidth, halfHeight] = [screen.width / 2 - 1, screen.height / 2 - 1];
  const [left, low] = [Math.max(box.x, -halfWidth), Math.max(box.y, -halfHeight)];
  const [width, height] = [Math.min(box.x + box.w, halfWidth) - left, Math.min(box.y + box.h, halfHeight) - low];
  if (width < 0 || height < 0) return undefined;
  for (const [across, up] of width * height > LARGE ? SPOTS : SPOTS.slice(0, 1)) {
    const [x, y] = [left + width * across, low + height * up];
    let hit = finger.under(x, y);
    // what scrolls may be pulled by anything inside it
    while (hit && hit !== node && node.grabber) hit = hit.parent;
    if (hit === node) return { x, y };
  }
  return undefined;
}

// Where a layout opens on a tall screen: works out which edge each of its parts holds to. hold.ts moves them when the game runs.
import type { HoldData, NodeData } from './bundle';
import { DESIGN } from './design';
import type { Hold, Place, Seam } from './layout';

/** How far the upper and the lower edge of a part rise, in shares of the room above and of the room below the design. */
const [UP, STAYS, DOWN] = [
  [1, 0],
  [0, 0],
  [0, -1],
] as const;
const EDGES = { top: [UP, UP], middle: [STAYS, STAYS], foot: [DOWN, DOWN], both: [UP, DOWN] } as const;
type Shares = readonly [above: number, below: number];
const between = (share: number): Shares => [1 - share, -share];
/** Where each node was asked to stand. */
type Places = ReadonlyMap<NodeData, Place & { seam?: Seam }>;

/** Writes into the compiled layout what moves and what grows. rootY: the root's anchor on the design screen, y downwards. */
export function openAtSeam(root: NodeData, rootY: number, places: Places): void {
  const { seam = seamOf(root, rootY), hold } = places.get(root)!;
  if (hold) holdTo(root, hold, STAYS);
  const visit = (holder: NodeData, holderY: number, holderRise: Shares) => {
    for (const node of holder.children ?? []) {
      const place = places.get(node)!;
      const y = holderY - node.place.y;
      const [top, bottom] = spanOf(node, y);
      // a layer as large as the screen, or without a place of its own, stays; what stands in it is asked one by one
      const isLayer = !place.hold && ((top <= 0 && bottom >= DESIGN.height) || (holder === root && !place.box && !place.at));
      const held = place.hold ?? (isLayer || seam === undefined ? undefined : holdAt(seam, node, top, bottom));
      const rise = held ? holdTo(node, held, holderRise) : holderRise;
      if ((isLayer || held === 'both') && !placesItsOwn(node)) visit(node, y, rise);
    }
  };
  visit(root, rootY, STAYS);
}

/** A layout with a painting behind it is a screen, and opens in the middle of its longest list. */
function seamOf(root: NodeData, rootY: number): number | undefined {
  if (!root.children?.some(node => node.place.h > DESIGN.height && settings(node, 'Sprite')?.sizeMode)) return undefined;
  const lists = (node: NodeData, y: number): (readonly [number, number])[] =>
    isList(node) ? [spanOf(node, y)] : (node.children ?? []).flatMap(child => lists(child, y - child.place.y));
  const [longest] = lists(root, rootY).sort((a, b) => b[1] - b[0] - (a[1] - a[0]));
  return longest && (longest[0] + longest[1]) / 2;
}

function holdAt(seam: Seam, node: NodeData, top: number, bottom: number): Hold {
  const [head, foot] = typeof seam === 'number' ? [seam, seam] : seam;
  if (top < head && bottom > foot && canGrow(node)) return 'both';
  const middle = (top + bottom) / 2;
  return middle < head ? 'top' : middle >= foot ? 'foot' : 'middle';
}

/** Makes a node hold to an edge, and returns how far its anchor rises on the screen. */
function holdTo(node: NodeData, hold: Hold, holderRise: Shares): Shares {
  const [upper, lower] = typeof hold === 'number' ? [between(hold), between(hold)] : EDGES[hold];
  const { ay = 0.5 } = node.place;
  const both = (share: (i: 0 | 1) => number): [number, number] => [share(0), share(1)];
  const rise = both(i => upper[i] * ay + lower[i] * (1 - ay));
  const data: HoldData = { rise: both(i => rise[i] - holderRise[i]), grows: hold === 'both' };
  if (data.grows || data.rise.some(Boolean)) node.hold = data;
  return rise;
}

function spanOf({ place: { h, ay = 0.5, sy = 1 } }: NodeData, y: number): readonly [top: number, bottom: number] {
  return [y - (1 - ay) * h * sy, y + ay * h * sy];
}
const settings = (node: NodeData, component: string) => node.components?.find(([name]) => name === component)?.[1];
const scrolling = (node: NodeData) => settings(node, 'ScrollView') ?? settings(node, 'hvlistview');
const isList = (node: NodeData) => !!scrolling(node) && scrolling(node)?.vertical !== false;
const placesItsOwn = (node: NodeData) => !!(scrolling(node) ?? settings(node, 'Layout'));
/** Whether a part may grow: lists, grounds that stretch and empty holders do; never pictures, texts, buttons with texts or other layouts. */
function canGrow(node: NodeData): boolean {
  if (isList(node)) return true;
  if (node.prefab || (settings(node, 'Button') && node.children?.some(child => child.part === undefined))) return false;
  return (node.components ?? []).every(([name, props]) => name === 'Button' || name === 'Mask' || (name === 'Sprite' && props.type === 'sliced'));
}

import type { Node } from '../../engine';
import type { basetip } from '../../foundation/basetip';
import { clamp } from '../../rules/maths';
import type { hvlistview } from '../lists/hvlistview';

/** An empty list keeps room for a line that says so. */
const LEAST = 100;

/** Makes a pop-up as long as its list needs, once that is filled; longest: of the list, else as it is laid out. ground: what lies below the list and grows with it. */
export function fitToList(tip: basetip, list: hvlistview, { longest = list.node.height, ground = [] }: { longest?: number; ground?: Node[] } = {}): void {
  const { width, height } = list.contentSize;
  const wanted = clamp(list.contentLength, LEAST, longest);
  list.contentSize = { width, height: wanted };
  tip.stretch(wanted - height, list.node, tip.node.child('panel')!, ...ground);
}

import type { Node } from '../../engine';
import type { basetip } from '../../foundation/basetip';
import { clamp } from '../../rules/maths';
import type { hvlistview } from '../lists/hvlistview';

/** The least height of the list: room for the line that says that it is empty. */
const LEAST = 100;

/**
 * Makes a pop-up as tall as its filled list needs. longest: the list's greatest height, by default that of the layout. ground: nodes behind the list that grow
 * with it.
 */
export function fitToList(tip: basetip, list: hvlistview, { longest, ground = [] }: { longest?: number; ground?: Node[] } = {}): void {
  const most: number = longest ?? (list.node.data.longest ??= list.node.height); // it has shrunk when the pop-up is drawn anew
  const { width, height } = list.contentSize;
  const wanted = clamp(list.contentLength, LEAST, most);
  list.contentSize = { width, height: wanted };
  tip.stretch(wanted - height, list.node, tip.node.child('panel')!, ...ground);
}

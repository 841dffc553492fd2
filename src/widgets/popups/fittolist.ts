import type { Node } from '../../engine';
import type { basetip } from '../../foundation/basetip';
import { clamp } from '../../rules/maths';
import type { hvlistview } from '../lists/hvlistview';

/** The least height of the list: room for the line that says that it is empty. A node_none needs its own height. */
const LEAST = 100;
/** What layouts call the ground behind a list. */
const GROUNDS = ['field', 'well'];

/**
 * Makes a pop-up as tall as its filled list needs. longest: the list's greatest height, by default that of the layout. ground: nodes behind the list that grow
 * with it, besides those of the usual names.
 */
export function fitToList(tip: basetip, list: hvlistview, { longest, ground = [] }: { longest?: number; ground?: Node[] } = {}): void {
  const most: number = longest ?? (list.node.data.longest ??= list.node.height); // it has shrunk when the pop-up is drawn anew
  const { width, height } = list.contentSize;
  const none = tip.node.child('node_none');
  const usual = GROUNDS.flatMap(name => tip.node.child(name) ?? []);
  const wanted = clamp(list.contentLength, none?.active ? none.height : LEAST, most);
  list.contentSize = { width, height: wanted };
  tip.stretch(wanted - height, list.node, tip.node.child('panel')!, ...usual, ...ground);
  if (none) none.y = list.node.y;
}

/**
 * Ends panels below the last row of a list that doesn't fill its room. Their heads stay, so that tabs don't move. Without a row they get their full height back.
 * Returns by how much what stands below the list has to rise.
 */
export function endAtList(list: hvlistview | null | undefined, ...panels: Node[]): number {
  return shorten(list?.contentLength ? endList(list) : 0, ...panels);
}

/** What a panel shows below the last row of its list: some air, and its rim. */
const REST = 30;
/** Like endAtList, for the panel of a whole screen: it reaches beyond the foot, and would keep that part of it below the last row. note: stands below the list. */
export function endBelowList(list: hvlistview | null | undefined, panel: Node, note?: Node | null): void {
  const before = list ? spareOf(list.node) : 0;
  const spare = list?.contentLength ? endList(list) : 0;
  if (note) note.y += spare - before;
  const last = note?.active ? note : list?.node;
  shorten(last && spare ? last.y - last.height / 2 - footOf(panel) - REST : 0, panel);
}

/** Where a node ends in its layout, also while it is shorter. */
export const footOf = (node: Node): number => node.y - node.height / 2 - spareOf(node);
/** By how much a node is shorter than in its layout, since its list has few rows. */
export const spareOf = ({ data }: Node): number => data.spare ?? 0;

/** Ends a list at its last row, so that it takes no touches below, and returns the room that this leaves. more: how much taller than in its layout it may be. */
export function endList(list: hvlistview, more = 0): number {
  const { node, contentSize } = list;
  const before = spareOf(node);
  const spare = Math.max(-more, node.height + before - Math.max(LEAST, list.contentLength));
  // not by shorten(): a list has to lay its rows out anew, or they could be scrolled out of the shorter one
  list.contentSize = { ...contentSize, height: node.height + before - spare };
  node.y += (spare - before) / 2;
  node.data.spare = spare;
  return spare;
}

/** Takes from the foot of panels what they have to spare of their full height, and tells by how much they are shorter than before. */
export function shorten(spare: number, ...panels: Node[]): number {
  let less = 0;
  for (const panel of panels) {
    less = spare - spareOf(panel);
    panel.data.spare = spare;
    panel.height -= less;
    panel.y += less / 2;
  }
  return less;
}

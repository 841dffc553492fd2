// The gray look of whole subtrees.
import { Component } from './component';
import type { Node } from './node';

/** Grays every picture, text and figure below a node, or gives them their colours back. */
export function setGray(node: Node, gray: boolean) {
  for (const c of node.getAll(Component)) if ('gray' in c && typeof c.gray === 'boolean') c.gray = gray;
  for (const child of node.children) setGray(child, gray);
}

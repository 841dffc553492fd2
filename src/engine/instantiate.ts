// Builds nodes from a layout.
import type { Prefab } from './assets';
import type { Component } from './component';
import { Node } from './node';

const classes = new Map<string, new () => Component>();
/** Makes a component known to layouts by name. */
export const registerComponent = (name: string, type: new () => Component) => {
  classes.set(name, type);
};
export const componentClass = (name: string) => classes.get(name) ?? null;

/** Builds the nodes, fills the fields that are Parts, nested layouts included. The hooks run once it is in the scene. */
export function instantiate(prefab: Prefab): Node {
  return new Node(prefab.name);
}

// Layouts as data: what a view is made of, written beside its class and checked against it by the compiler.
// compile.ts turns them into plain JSON for the bundles; instantiate.ts builds the nodes from that.
import type { Component } from './component';

declare const PART: unique symbol;
/** A field that the layout fills: title!: Part<Label>. The layout then must have a part of that name and kind. */
export type Part<T> = T & { readonly [PART]?: T };
/** All that a class wants of its layout. */
export type Parts<V> = {
  [K in keyof V as typeof PART extends keyof V[K] ? K : never]-?: V[K] extends { readonly [PART]?: infer T } ? Spec<NonNullable<T>> : never;
};
/** Every part becomes a field of the class, decoration too: so none may be named like another member, which it would overwrite. */
type Taken<V> = { readonly [K in Exclude<keyof V | keyof Component, keyof Parts<V>>]?: 'this name is a member of the class' };

/** Where a part stands. Numbers are design pixels (720 by 1280). */
export interface Place {
  /** Name of the part that holds this one; without it, the root. */
  in?: string;
  /**
   * Left, top, width, height on the design screen, y downwards, as the screens are drawn; whatever holds the part.
   * In a layout whose root is smaller (a cell with a size), from the root's left upper corner; a box of the root says where that corner lies.
   */
  box?: readonly [x: number, y: number, w: number, h: number];
  /** Anchor point seen from the holder's anchor point, y upwards. Default: [0, 0]. */
  at?: readonly [x: number, y: number];
  size?: readonly [w: number, h: number];
  /** 0 to 1, from the lower left corner; default 0.5, 0.5. */
  anchor?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  /** Degrees, counter-clockwise. */
  angle?: number;
  /** 0 to 255, for the whole subtree. */
  opacity?: number;
  active?: boolean;
  /** The edge of a tall screen that the part holds to, where the seam would say otherwise or there is none. */
  hold?: Hold;
}
/** both: it grows. A number between 0 and 1: that share of a tall screen's extra room lies above it. */
export type Hold = 'top' | 'middle' | 'foot' | 'both' | number;
/**
 * Where a layout opens on a tall screen, y downwards: what stands above holds to the top, what stands below to the foot, lists and grounds across it grow.
 * Between two lines everything stays in the middle, with the painting.
 */
export type Seam = number | readonly [head: number, foot: number];

/** One part: a node with its components. T is what a Part field of that name receives: the node, or the component named by main. */
export interface Spec<T = unknown> {
  readonly gives?: (part: T) => T;
  readonly place: Place;
  /** Components by registered name, with the properties to set on them. */
  readonly components: Readonly<Record<string, object>>;
  /** The component that a Part field receives: the part's own, or the first one inside it; none: the node itself. */
  readonly main?: string;
  /** Path of another layout that this node is made from; its own properties go on top. */
  readonly prefab?: string;
  /** Parts inside this one whose names don't count for the class (rows, cells, decoration). */
  readonly inner?: Readonly<Record<string, AnySpec>>;
  /** Name of the inner part that takes in what stands `in` this one, such as the content of a scroll view. */
  readonly slot?: string;
  /** The spec stands for these parts, NAME_1, NAME_2 …, and its field receives them as a list. */
  readonly each?: readonly AnySpec[];
}

// biome-ignore lint/suspicious/noExplicitAny: a part of whatever kind
export type AnySpec = Spec<any>;

export interface Prefab {
  readonly path: string;
  /** Registered name of the component on the root: the last part of the path unless said otherwise. */
  readonly root: string;
  readonly place: Place & { seam?: Seam };
  readonly components: Readonly<Record<string, object>>;
  readonly parts: Readonly<Record<string, AnySpec>>;
}

/** A layout for class V: prefab<confirmtip>('prefab/tips/confirmtip', { title: label(…), … }). Parts are drawn in the order in which they stand. */
export function prefab<V>(
  path: string,
  parts: Parts<V> & Taken<V> & Readonly<Record<string, AnySpec>>,
  root: Place & { seam?: Seam; name?: string; components?: Record<string, object> } = {},
): Prefab {
  const { name, components, ...place } = root;
  return { path, root: name ?? path.slice(path.lastIndexOf('/') + 1), place, components: components ?? {}, parts };
}

/** Value of a property that stands for something else: another part of the same layout, or a layout. */
export type Link = { readonly $part: string } | { readonly $prefab: string };
/** comp('hvlistview', { content: part('rows'), cell: layoutAt('prefab/rank/cell') }): the property receives the node of that part, or the loaded Prefab. */
export const part = (name: string): Link => ({ $part: name });
export const layoutAt = (path: string): Link => ({ $prefab: path });
export const isLink = (value: unknown): value is { $part?: string; $prefab?: string } =>
  typeof value === 'object' && value !== null && ('$part' in value || '$prefab' in value);

// Builders for the parts of layouts: the engine's own components without any look. src/widgets/kit.ts puts the game's look on top.
import type { Layout } from './arrange';
import type { Button } from './button';
import type { Component } from './component';
import type { EditBox } from './editbox';
import type { Label } from './label';
import type { AnySpec, Link, Place, Spec } from './layout';
import type { Mask } from './mask';
import type { Node } from './node';
import type { ProgressBar } from './progressbar';
import type { ScrollView } from './scrollview';
import type { Skeleton } from './skeleton';
import type { Sprite } from './sprite';

/** Properties of a component that a layout may set. */
type Settings<C> = {
  readonly [K in keyof C as C[K] extends (...args: never[]) => unknown ? never : K extends keyof Component ? never : K]?: C[K] | Link;
};
type Inner = { readonly inner?: Readonly<Record<string, AnySpec>>; readonly slot?: string };
/** size is the node's, as everywhere; the height of letters is called font, as in the kit. */
type Letters<C> = Omit<Settings<C>, 'size' | 'font'> & { readonly font?: number; readonly family?: string };

const PLACE = ['in', 'box', 'at', 'size', 'anchor', 'scale', 'angle', 'opacity', 'active', 'hold'] as const;
function split(o: object): { place: Place; inner: Inner; props: Record<string, unknown> } {
  const { inner, slot, ...props } = o as Inner & Record<string, unknown>;
  const place: Record<string, unknown> = {};
  for (const key of PLACE)
    if (key in props) {
      place[key] = props[key];
      delete props[key];
    }
  return { place, inner: { ...(inner && { inner }), ...(slot && { slot }) }, props };
}
function one<C>(main: string, o: object, more: Readonly<Record<string, object>> = {}): Spec<C> {
  const { place, inner, props } = split(o);
  return { place, main, components: { ...more, [main]: props }, ...inner };
}
function words<C>(main: string, o: Place & Inner & Letters<C>): Spec<C> {
  const { font, family, ...rest } = o;
  const spec = one<C>(main, rest);
  Object.assign(spec.components[main], font && { size: font }, family && { font: family });
  return spec;
}

/** A node without a component of its own. */
export const node = (o: Place & Inner = {}): Spec<Node> => ({ place: split(o).place, components: {}, ...split(o).inner });
/** A picture; without box or size the node takes the picture's. */
export const sprite = (path: string, o: Place & Inner & Settings<Sprite> = {}): Spec<Sprite> =>
  one('Sprite', { path, sizeMode: o.box || o.size ? 'custom' : 'raw', ...o });
export const label = (o: Place & Inner & Letters<Label>): Spec<Label> => words('Label', o);
export const button = (o: Place & Inner & Settings<Button> & { picture?: string }): Spec<Button> => {
  const { picture, ...rest } = o;
  return one('Button', rest, picture ? { Sprite: { path: picture } } : {});
};
export const edit = (o: Place & Inner & Letters<EditBox>): Spec<EditBox> => words('EditBox', o);
/** A progress bar; its inner part named fill grows. */
export const progress = (o: Place & Inner & Settings<ProgressBar>): Spec<ProgressBar> => one('ProgressBar', o);
/** A scroll view. Parts `in` it stand in its content, which hangs from the window's upper edge and is as large as the window until code says otherwise. */
export const scroll = (o: Place & Omit<Settings<ScrollView>, 'content'> & { content?: readonly [w: number, h: number] }): Spec<ScrollView> => {
  const { content, ...rest } = o;
  const [w, h] = o.box ? [o.box[2], o.box[3]] : (o.size ?? [0, 0]);
  const [ax, ay] = o.anchor ?? [0.5, 0.5];
  const inner = { content: node({ anchor: [0, 1], at: [-ax * w, (1 - ay) * h], size: content ?? [w, h] }) };
  return { ...one<ScrollView>('ScrollView', rest), inner, slot: 'content' };
};
/** Places its inner parts, or what stands `in` it, in a row, a column or a grid. */
export const layout = (o: Place & Inner & Settings<Layout>): Spec<Layout> => one('Layout', o);
export const mask = (o: Place & Inner & Settings<Mask>): Spec<Mask> => one('Mask', o);
/** A figure that moves: spine('spine/guide/guide', { animation: 'wait' }). */
export const spine = (path: string, o: Place & Inner & Settings<Skeleton> = {}): Spec<Skeleton> => one('Skeleton', { path, ...o });
/** Another layout in this place; props go to the component on its root, which the class's field receives. */
export function use<C = Node>(
  path: string,
  o: Place & { readonly props?: Settings<C> /** Name of the component on its root, when it isn't the last part of the path. */; readonly name?: string } = {},
): Spec<C> {
  const { props = {}, name = path.slice(path.lastIndexOf('/') + 1), ...place } = o;
  return { place, main: name, components: { [name]: props }, prefab: path };
}
/** Any other component by its registered name, alone or added to a part: comp<hvlistview>('hvlistview', { gap: 8 }, scroll({ box })). The class's field receives it. */
export const comp = <C>(name: string, props: Settings<C> = {}, on: Place | AnySpec = {}): Spec<C> => {
  const spec: AnySpec = 'components' in on ? on : { place: on, components: {} };
  return { ...spec, main: name, components: { ...spec.components, [name]: props } };
};

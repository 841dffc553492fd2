// What the layouts of shops, top-up and privileges have in common.
import type { Place, Spec } from '../engine/layout';
import { comp, layout, node, sprite, use } from '../engine/specs';
import { panel, picture, type Style, text, type Words } from '../widgets/kit';
import { list, titleBar } from '../widgets/pieces';
import type { prestigebar } from './prestige/prestigebar';
import type { pricetag } from './pricetag';

/** A price tag. It is as wide as its amount needs, so give it `at`, or a box without width. */
export function priceTag({ font = 24, style = 'num', ...place }: Place & { font?: number; style?: Style }): Spec<pricetag> {
  const inner = { icon: picture('', { size: [font * 1.3, font * 1.3] }), amount: text(style, { font }) };
  return comp<pricetag>('pricetag', {}, layout({ ...place, type: 'horizontal', resize: 'container', spacingX: 3, inner }));
}

/** Tabs that scroll sideways when there are many, 70 high: showTabs() of shopitem.ts fills them. */
export const tabRow = (o: Place) => list('prefab/shop/shopitem', { ...o, horizontal: true, gap: 6 });

/** The market street, which is seen where a panel ends above the foot of the screen. */
export const marketBelow = () => picture('ui/shop/market', { box: [0, 420, 720, 1020], hold: 'middle' });

/** A full screen with pages below a row of tabs; they have the screen below y 180. */
export const pagedParts = {
  street: picture('ui/shop/street', { box: [0, -280, 720, 560] }),
  node_top: titleBar(),
  lv_tabs: tabRow({ box: [8, 96, 704, 70] }),
  panel: panel({ box: [-30, 162, 780, 1206] }),
  node_content: node({ box: [0, 0, 720, 1280] }),
};

/** The head of the top-up view's pages. */
export const prestigeBar = (): Spec<prestigebar> => use<prestigebar>('prefab/recharge/prestigebar', { box: [14, 182, 692, 132] });

/** A red ribbon over the left edge of a card, 34 high. The field receives its words. */
export function ribbon(o: Place & { box: readonly [number, number, number, number]; text?: Words }): ReturnType<typeof text> {
  const { text: words, ...place } = o;
  const Label = text('tiny', { at: [-7, 0], size: [o.box[2] - 22, 28], text: words });
  return { place, main: 'Label', components: sprite('ui/shop/ribbon', { box: o.box, type: 'sliced' }).components, inner: { Label } };
}

// The shared widgets, ready for layouts. The kit says how things look, these also know what they show.
import type { Node } from '../engine';
import { layoutAt, type Place, type Spec } from '../engine/layout';
import { comp, node, use } from '../engine/specs';
import type { basetopview } from '../foundation/basetopview';
import type { TextName } from '../foundation/clientdb';

import type { advertbutton } from './advertbutton';
import type { boxbar } from './boxbar';
import type { c_clickcontinue } from './icons/c_clickcontinue';
import type { c_costitem } from './icons/c_costitem';
import type { c_faceicon } from './icons/c_faceicon';
import type { c_icon } from './icons/c_icon';
import type { c_skillicon } from './icons/c_skillicon';
import { button, mark, picture, text, type Words } from './kit';
import type { c_uitablist } from './lists/c_uitablist';
import type { c_uitablistNew } from './lists/c_uitablistNew';
import type { countpicker } from './lists/countpicker';
import type { dropdownlist } from './lists/dropdownlist';
import type { hvlistview } from './lists/hvlistview';

/** A scrolling list; cell: the layout of what it repeats. this.list.show(things, cellclass, (cell, thing) => …) fills it. */
export function list(
  cell: string,
  o: Place & { columns?: number; gap?: number; horizontal?: boolean; cellScale?: number; isCentred?: boolean },
): Spec<hvlistview> {
  const { columns = 1, gap = 0, horizontal = false, cellScale = 1, isCentred = false, ...place } = o;
  const own = { columns, gap, horizontal, vertical: !horizontal, cellScale, isCentred };
  return comp<hvlistview>('hvlistview', { ...(cell && { cell: layoutAt(cell) }), ...own }, place);
}
/** Icons with their counts in one line, as high as its box: this.gains.show(drops, c_icon, showDrop). More than fit are scrolled. */
export const icons = (o: Place & { gap?: number; isCentred?: boolean }): Spec<hvlistview> =>
  list('prefab/common/c_icon', { gap: 8, ...o, horizontal: true, cellScale: (o.box?.[3] ?? o.size?.[1] ?? TILE) / TILE });
/** Rewards with their names, each 128 by 140: this.gains.show(drops, rewardcell, showReward). */
export const rewards = (o: Place & { columns?: number; gap?: number; isCentred?: boolean }): Spec<hvlistview> =>
  list('prefab/common/rewardcell', { columns: 5, ...o });

/** Any object of the game on its tile, as large as its box: icon({ box: [40, 300, 98, 98] }); this.icon.setItemId(43001). */
export const icon = (o: Place = {}): Spec<c_icon> => use<c_icon>('prefab/common/c_icon', fitted(o));
/** The line "Tap to continue" below a result, y from the top. */
export const tapToContinue = (y: number, o: Place & { props?: { words: TextName } } = {}): Spec<c_clickcontinue> =>
  use<c_clickcontinue>('prefab/common/c_clickcontinue', { box: [200, y, 320, 48], ...o });
/** The same with "Tap to close". */
export const tapToClose = (y: number): Spec<c_clickcontinue> => tapToContinue(y, { props: { words: 'tapToClose' } });
/** A player's face in its frame. */
export const face = (o: Place = {}): Spec<c_faceicon> => use<c_faceicon>('prefab/common/c_faceicon', fitted(o));
export const skillIcon = (o: Place = {}): Spec<c_skillicon> => use<c_skillicon>('prefab/common/c_skillicon', fitted(o));
/** What something costs: tile, name, owned / needed; 130 by 176. */
export const costItem = (o: Place = {}): Spec<c_costitem> => use<c_costitem>('prefab/common/c_costitem', o);
/** The pulsing red point, hidden at first; place its centre on the corner of a thing. */
export const redPoint = (o: Place = {}): Spec<Node> => ({ place: { active: false, ...o }, components: {}, prefab: 'prefab/common/c_redpoint' });
/** The placeholder of an empty list: an unlit lamp and one line; hidden at first. */
export const nothing = (words: Words, o: Place): Spec<Node> =>
  node({
    active: false,
    ...o,
    inner: { lamp: mark('nothing', { at: [0, 40] }), text: text('tiny', { at: [0, -70], size: [500, 40], text: words, font: 21 }) },
  });
/** The title bar of a full-screen view: back button, title, help and currencies. this.node_top.setHelpCfg(SYS_VIEW_ENUM.BAG); */
export const titleBar = (): Spec<basetopview> => use<basetopview>('prefab/common/basetopview', { box: [0, 0, 720, 1280] });
/** Tabs on the upper edge of a pop-up's panel; they share the width. */
export const tabs = (o: Place): Spec<c_uitablist> => use<c_uitablist>('prefab/common/c_uitablist', o);
/** Tabs for full-screen views. */
export const viewTabs = (o: Place): Spec<c_uitablistNew> => use<c_uitablistNew>('prefab/common/c_uitablistNew', o);

/** A count picker, from one to a limit: -10 -1 count +1 +10; 440 by 68. this.count.setLimit(30). */
export const counter = (o: Place & { big?: false }): Spec<countpicker> => {
  const { big, ...place } = o;
  return use<countpicker>('prefab/common/countpicker', { ...place, props: { hasBigSteps: big ?? true } });
};

/** Points on a bar with chests, 628 by 106. this.boxes.show(points, boxes, open). */
export const boxBar = (o: Place): Spec<boxbar> => use<boxbar>('prefab/common/boxbar', o);

/** A drop-down list, 220 by 52. this.quality.addItem(text, 20, colour); this.quality.getSelIndex(). */
export const dropdown = (o: Place = {}): Spec<dropdownlist> => use<dropdownlist>('prefab/common/dropdownlist', o);

/** The button of an advert (ADVERT), best 220 by 84. It shows its words, the uses left and the pause, and claims by itself. */
export function advertButton(advert: number, o: Place): Spec<advertbutton> {
  const [w, h] = o.size ?? o.box!.slice(2);
  const plate = button('secondary', o);
  const inner = {
    // clear of the seal on its corner
    Label: text('name', { at: [8, 0.2 * h], size: [w - 44, 32], font: 23 }),
    text_left: text('num', { at: [0, -0.14 * h], size: [w - 28, 28], font: 20 }),
    seal: picture('ui/kit/extra', { at: [10 - w / 2, h / 2 - 6], size: [40, 40] }),
  };
  return comp<advertbutton>('advertbutton', { advert }, { ...plate, inner });
}

/** The side length at which a tile is drawn. */
const TILE = 112;
/** Widgets on tiles are drawn at one size and scaled to their box. */
function fitted({ box, size, ...place }: Place): Place {
  if (!box) return size ? { ...place, scale: size[0] / TILE } : place;
  const [x, y, w, h] = box;
  return { ...place, box: [x + (w - TILE) / 2, y + (h - TILE) / 2, TILE, TILE], scale: w / TILE };
}

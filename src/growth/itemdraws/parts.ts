// What the layouts of the item draws are made of.
import { prefab, type Spec } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import type { drawbutton } from '../../recruit/summon/drawbutton';
import { bar, helpButton, inkPlate, mark, panel, pictureButton, type Scene, scene, sign, text, tick } from '../../widgets/kit';
import { advertButton, icon, redPoint, titleBar, viewTabs } from '../../widgets/pieces';
import type { itemdrawpage } from './itemdrawpage';

/** The seam of a collectionview and of its pages. */
export const SEAM = 880;

/**
 * Makes the parts of a screen with two tabs. The keys page_own, page_draw, tabs and node_top are
 * the names of fields in collectionview, so they must stay the same. T ties the own page's layout
 * to its component.
 */
export const collectionParts = <T>(painting: Scene, own: Spec<T>, drawLayout: string) => ({
  scenery: scene(painting),
  page_own: own,
  page_draw: use<itemdrawpage>(drawLayout, { name: 'itemdrawpage' }),
  tabs: viewTabs({ box: [34, 104, 652, 62] }),
  node_top: titleBar(),
});

/** The parts of a draw: its prize, `width` wide, floats around `y`; its panel, 292 high, begins at `top`. */
export function drawParts({ y, width, top }: { y: number; width: number; top: number }) {
  // A square centred on x 360, the middle of a layout 720 wide. With y 520 and size 190 its corner
  // is at 265, 425.
  const around = (size: number) => ({ box: [360 - size / 2, y - size / 2, size, size] as const, hold: 'middle' as const });
  // The box counts from the layout's corner although the part belongs to node_open, hence the
  // added top: with top 270, dy 20 gives 290. As children of node_open, these parts vanish
  // together while the draw is locked.
  const open = (x: number, dy: number, w: number, h: number) => ({ in: 'node_open', box: [x, top + dy, w, h] as const });
  // node_open and node_locked cover the same box as the panel, and itemdrawsection shows one or
  // the other; the panel belongs to neither and stays. The name's offset grows with the prize,
  // keeping its centre 36 past the edge: width 124 gives -62 - 36 = -98.
  return {
    rays: mark('rays', around(2.9 * width)),
    ring: mark('ring', around(1.9 * width)),
    node_prize: node(around(width)),
    icon_prize: icon({ in: 'node_prize', size: [width, width] }),
    ink: inkPlate({ in: 'node_prize', at: [0, -width / 2 - 36], size: [380, 52] }),
    text_prize: text('name', { in: 'node_prize', at: [0, -width / 2 - 36], size: [300, 40], font: 27 }),

    panel: panel({ box: [14, top, 692, 292] }),
    node_open: node({ box: [14, top, 692, 292] }),
    text_box: text('body', { ...open(44, 20, 420, 36), align: 'left' }),
    text_progress: text('num', { ...open(464, 20, 110, 36), align: 'right' }),
    bar_box: bar('gold', open(44, 64, 530, 26)),
    btn_box: pictureButton('ui/sign/open_treasure_chest', open(594, 14, 84, 84)),
    point_box: redPoint(open(672, 24, 0, 0)),
    btn_one: use<drawbutton>('prefab/summon/drawone', { ...open(32, 128, 320, 136), name: 'drawbutton' }),
    btn_ten: use<drawbutton>('prefab/summon/drawten', { ...open(368, 128, 320, 136), name: 'drawbutton' }),
    node_locked: node({ box: [14, top, 692, 292], inner: { lock: sign('padlock_steel', { at: [0, 36], size: [92, 92] }) } }),
    text_locked: text('name', { in: 'node_locked', at: [0, -50], size: [500, 44], font: 28 }),
  };
}

/** A draw's name and its help button, at the left from `y` down. */
export const drawTitle = (y: number) => ({
  btn_help: helpButton({ box: [24, y, 48, 48] }),
  text_title: text('head', { box: [80, y, 210, 48], align: 'left', font: 30 }),
});

/**
 * Makes the layout of a draw's own page, with a larger prize than in the section. Even the rays,
 * 2.9 * 190 = 551 across around 520, end near 796, above the advert at 880 and the skip switch at
 * 900. The panel follows from 974 to 1266.
 */
export const drawPage = (path: string, advert: number) =>
  prefab<itemdrawpage>(
    path,
    {
      ...drawParts({ y: 520, width: 190, top: 974 }),
      ...drawTitle(190),
      ink_skip: inkPlate({ box: [4, 906, 300, 52] }),
      btn_skip: tick({ box: [40, 900, 240, 64], text: 'skipDrawAnimation' }),
      ad: advertButton(advert, { box: [486, 880, 214, 84] }),
    },
    { name: 'itemdrawpage', seam: SEAM },
  );

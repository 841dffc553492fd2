/*
 * Lays out the draw screen: the gate with its plaques, the panel with the two draw buttons, and
 * the score with its box. The last two hang in node_panel and node_box, each 720 by 1280, so
 * summonview slides a whole group by moving one node. The plaques lie outside both and stay in
 * place.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { bar, clock, disc, mark, panel, picture, pictureButton, scene, text, type Words } from '../../widgets/kit';
import { redPoint, titleBar } from '../../widgets/pieces';
import type { drawbutton } from './drawbutton';
import type { opengate } from './opengate';
import type { summonview } from './summonview';

/** The plaque of one kind of draw; the chosen one is lit. */
const plaque = (x: number, card: number, words: Words) => ({
  ...pictureButton('', { box: [x - 98, 770, 196, 116] }),
  inner: {
    ground: panel({ size: [196, 116] }),
    img_sel: mark('chosen', { size: [208, 128], active: false }),
    card: picture(`icon/item/item_${card}`, { at: [0, 16], size: [74, 74] }),
    word: text('name', { at: [0, -34], size: [180, 34], text: words }),
    redPoint: redPoint({ at: [86, 46] }),
  },
});

/**
 * Btn_1 to Btn_3 must keep the order of PAGES in summonview, which pairs them by index. Their
 * centres lie 234 apart, at 126, 360 and 594, which leaves 234 - 196 = 38 between neighbours.
 * summonview finds img_sel and redPoint inside a plaque by name, so renaming them here alone
 * breaks the marks.
 */
export default prefab<summonview>(
  'prefab/summon/summonview',
  {
    ground: scene('dusk'),
    node_gate: use<opengate>('prefab/summon/opengate', { box: [360, 660, 0, 0] }),
    Btn_1: plaque(126, 45003, 'friendCard'),
    Btn_2: plaque(360, 45002, 'callingCard'),
    Btn_3: plaque(594, 45001, 'plainCard'),
    btn_camp: disc({ box: [632, 644, 72, 72], icon: 'icon/item/item_45004', text: 'campRecruit' }),
    node_panel: node({ box: [0, 0, 720, 1280] }),
    panel: panel({ in: 'node_panel', box: [14, 902, 692, 244], curls: 'top' }),
    text_time: clock({ in: 'node_panel', box: [262, 920, 300, 36], font: 23 }),
    btn_one: use<drawbutton>('prefab/summon/drawone', { in: 'node_panel', box: [32, 984, 320, 136], name: 'drawbutton' }),
    btn_ten: use<drawbutton>('prefab/summon/drawten', { in: 'node_panel', box: [368, 984, 320, 136], name: 'drawbutton' }),
    node_box: node({ box: [0, 0, 720, 1280] }),
    panel_box: panel({ in: 'node_box', box: [14, 1160, 692, 104] }),
    score: text('name', { in: 'node_box', box: [44, 1176, 300, 34], align: 'left', text: 'recruitPoints' }),
    text_bar: text('num', { in: 'node_box', box: [344, 1176, 200, 34], align: 'right' }),
    bar: bar('gold', { in: 'node_box', box: [44, 1216, 500, 24] }),
    btn_box: pictureButton('ui/common/common_020', { in: 'node_box', box: [582, 1168, 88, 88] }),
    text_boxnum: text('num', { in: 'node_box', box: [636, 1222, 56, 32], font: 25 }),
    box_point: redPoint({ in: 'node_box', box: [668, 1178, 0, 0] }),
    node_top: titleBar(),
  },
  { seam: [100, 760] },
);

/*
 * Lays out the screen for several results: a title with rays, the cards, and the buttons to go
 * back or draw again.
 */
import { prefab } from '../../engine/layout';
import { node, use } from '../../engine/specs';
import { button, mark, titlePlate, touchArea, WHOLE } from '../../widgets/kit';
import type { drawbutton } from './drawbutton';
import type { s_drawten } from './s_drawten';

/**
 * The most results that get a card; s_drawten walks the children of panel_icon and stops when they
 * run out.
 */
const SLOTS = 12;
/**
 * Builds icon_1 to icon_12, hidden and without places of their own, as arrange() sets their
 * positions.
 */
const cards = Object.fromEntries(Array.from({ length: SLOTS }, (_, i) => [`icon_${i + 1}`, use('prefab/summon/s_bustIcon', { active: false })]));

export default prefab<s_drawten>(
  'prefab/summon/s_drawten',
  {
    node_title: node({ box: [0, 0, 720, 1280] }),
    rays: mark('rays', { in: 'node_title', box: [-40, -110, 800, 800] }),
    title: titlePlate({ in: 'node_title', box: [160, 92, 400, 84] }),
    panel_icon: node({ box: [360, 324, 0, 0], inner: cards }),
    node_eft: node({ box: [360, 560, 0, 0] }),
    btn_close: button('secondary', { box: [32, 1032, 320, 88], text: 'back' }),
    btn_again: use<drawbutton>('prefab/summon/drawten', { box: [368, 984, 320, 136], name: 'drawbutton' }),
    panel_click: touchArea({ size: WHOLE }),
  },
  { seam: [0, 960] },
);

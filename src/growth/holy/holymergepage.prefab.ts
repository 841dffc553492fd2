/*
 * Lays out the merging page in two halves: the chosen step with its chances above, and the grid of
 * steps with the buttons below. Parts made with top vanish together when holymergepage switches
 * node_top off. node_eft stands outside it, so the swirl stays visible meanwhile.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { ADVERT } from '../../rules/adverts';
import { button, inkPlate, mark, panel, paper, picture, plate, text, well } from '../../widgets/kit';
import { advertButton, icon } from '../../widgets/pieces';
import { SEAM } from '../itemdraws/parts';
import { attrLines, thingGrid } from '../pieces/parts';
import type { holymergepage } from './holymergepage';

/**
 * Puts a part into node_top. The "as const" keeps the box a tuple of exactly four numbers; without
 * it the type would widen to number[].
 */
const top = (x: number, y: number, w: number, h: number) => ({ in: 'node_top', box: [x, y, w, h] as const });

/**
 * The material's column is centred on x 188 and the result's on x 495: the ring is at 370 + 250 /
 * 2 and icon_result at 421 + 148 / 2. Move the parts of a column together, or they no longer line
 * up.
 */
export default prefab<holymergepage>(
  'prefab/holy/holymergepage',
  {
    node_top: node({ box: [0, 180, 720, 400] }),
    ring: mark('ring', top(370, 168, 250, 250)),
    icon_material: icon(top(126, 208, 124, 124)),
    tag: plate(top(128, 336, 120, 38)),
    text_have: text('num', top(136, 339, 104, 32)),
    next: picture('ui/kit/next', top(292, 262, 64, 64)),
    icon_result: icon(top(421, 219, 148, 148)),
    ink_material: inkPlate(top(48, 378, 280, 46)),
    text_material: text('name', top(78, 382, 220, 38)),
    ink_result: inkPlate(top(355, 378, 280, 46)),
    text_result: text('name', top(385, 382, 220, 38)),
    sheet: paper(top(24, 436, 672, 136)),
    text_chance: text('paper', { ...top(46, 446, 350, 44), align: 'left', font: 30 }),
    text_failure: text('paperSoft', { ...top(46, 492, 350, 32), align: 'left' }),
    text_luck: text('paperSoft', { ...top(46, 526, 350, 32), align: 'left' }),
    attrs: attrLines({ ...top(430, 450, 242, 108), count: 3 }),
    node_eft: node({ box: [360, 370, 0, 0] }),

    panel: panel({ box: [14, 586, 692, 680], curls: 'top' }),
    title: text('name', { box: [110, 598, 500, 38], text: 'chooseChiToMake' }),
    field: well({ box: [32, 642, 656, 498] }),
    grid: thingGrid({ box: [40, 648, 640, 486] }),
    ad: advertButton(ADVERT.CHI_LUCK, { box: [34, 1160, 200, 84] }),
    btn_onekey: button('secondary', { box: [246, 1160, 200, 84], text: 'mergeAllChi' }),
    btn_merge: button('primary', { box: [458, 1160, 228, 84], text: 'merge' }),
  },
  { seam: SEAM },
);

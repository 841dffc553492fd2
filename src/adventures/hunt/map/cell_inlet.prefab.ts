/*
 * Lays out one place of the hunt's map in a 220 by 240 cell. Nearly everything hangs in btn_cell,
 * so it moves with the touch area. Boxes count from the corner of the cell even for nested parts:
 * img_badge at [148, 3] lies centred in the disc at [140, -4]. The place, ring and badge pictures
 * get their paths from cell_inlet.setData.
 */
import { prefab } from '../../../engine/layout';
import { bar, mark, picture, plate, sign, text, touchArea } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { cell_inlet } from './cell_inlet';

export default prefab<cell_inlet>(
  'prefab/tanbao/cell_inlet',
  {
    btn_cell: touchArea({ box: [10, 0, 200, 236] }),
    light: mark('glow', { in: 'btn_cell', box: [-10, -34, 240, 220] }),
    img_place: picture('', { in: 'btn_cell', box: [44, 10, 132, 132] }),
    img_ring: picture('', { in: 'btn_cell', box: [30, -4, 160, 160] }),
    node_lock: sign('padlock', { in: 'btn_cell', box: [82, 42, 56, 56] }),
    node_badge: picture('ui/kit/disc', { in: 'btn_cell', box: [140, -4, 74, 74] }),
    img_badge: picture('', { in: 'node_badge', box: [148, 3, 58, 58] }),
    point: redPoint({ in: 'btn_cell', at: [-52, 92] }),
    name_plate: plate({ in: 'btn_cell', box: [18, 122, 184, 40] }),
    text_name: text('body', { in: 'btn_cell', box: [28, 126, 164, 32], font: 22 }),
    text_issue: text('paper', { in: 'btn_cell', box: [4, 163, 212, 28], font: 22 }),
    text_state: text('paper', { in: 'btn_cell', box: [4, 191, 212, 28], font: 21 }),
    bar_time: bar('exp', { in: 'btn_cell', box: [40, 220, 140, 14] }),
  },
  { size: [220, 240] },
);

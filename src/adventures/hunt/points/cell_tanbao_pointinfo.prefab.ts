/*
 * Lays out one point of a level's list: its yield on top, the digger in the middle, and name,
 * guild and server below. The shared spotParts stand at x 103, the middle of the 206 wide cell;
 * with y 162 the hole gets the box [13, 84, 180, 110]. The mark of a prime spot has a node of its
 * own, so plate and words are hidden together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { cost, paper, plate, text, touchArea } from '../../../widgets/kit';
import type { cell_tanbao_pointinfo } from './cell_tanbao_pointinfo';
import { spotParts } from './parts';

const inside = { in: 'btn_cell' };

export default prefab<cell_tanbao_pointinfo>(
  'prefab/tanbao/cell_tanbao_pointinfo',
  {
    btn_cell: touchArea({ box: [0, 0, 206, 270] }),
    img_ground: paper({ ...inside, box: [0, 0, 206, 270] }),
    ...spotParts(103, 162, inside),
    text_output: cost({ ...inside, box: [12, 10, 180, 28], onPaper: true }),
    node_special: node({ ...inside, box: [6, 42, 74, 32] }),
    special_plate: plate({ in: 'node_special', box: [6, 42, 74, 32] }),
    text_special: text('body', { in: 'node_special', box: [10, 44, 66, 28], text: 'primeSpot', font: 20, color: C.goldHi }),
    text_name: text('paper', { ...inside, box: [8, 186, 190, 28], font: 21 }),
    text_guild: text('paperSoft', { ...inside, box: [8, 212, 190, 26], font: 20 }),
    text_server: text('paperSoft', { ...inside, box: [8, 236, 190, 26], font: 20 }),
  },
  { size: [206, 270] },
);

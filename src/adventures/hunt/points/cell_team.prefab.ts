/*
 * Lays out one team to choose from. The padlock and the plus sign share one box because cell_team
 * shows at most one of them. The figure's node is a 2 by 2 anchor whose middle, x 103, is that of
 * the cell. text_busy hangs in node_busy, so the plate and its words come and go together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { C } from '../../../rules/colours';
import { mark, paper, plate, sign, text, touchArea } from '../../../widgets/kit';
import type { cell_team } from './cell_team';

const inside = { in: 'btn_cell' };

export default prefab<cell_team>(
  'prefab/tanbao/cell_team',
  {
    btn_cell: touchArea({ box: [0, 0, 206, 204] }),
    ground: paper({ ...inside, box: [0, 0, 206, 204] }),
    node_figure: node({ ...inside, box: [102, 134, 2, 2] }),
    node_lock: sign('padlock', { ...inside, box: [71, 44, 64, 64] }),
    node_add: sign('health_normal', { ...inside, box: [71, 44, 64, 64] }),
    node_busy: plate({ ...inside, box: [43, 96, 120, 34] }),
    text_busy: text('body', { in: 'node_busy', box: [49, 98, 108, 30], text: 'teamHunting', font: 21 }),
    text_name: text('paper', { ...inside, box: [8, 140, 190, 28], font: 21 }),
    text_power: text('paper', { ...inside, box: [8, 167, 190, 28], font: 21, color: C.shortInk }),
    img_sel: mark('chosen', { ...inside, box: [-2, -2, 210, 208] }),
  },
  { size: [206, 204] },
);

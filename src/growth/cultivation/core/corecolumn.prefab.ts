/*
 * Lays out one column of a Core: the well with its cells and Currents, and the two step buttons
 * beneath. Cells, Currents and the cell's red point all hang in node_cells, so they scale and move
 * together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { CELLS } from '../../../rules/core';
import { numbered, picture, pictureButton, step, well } from '../../../widgets/kit';
import { redPoint } from '../../../widgets/pieces';
import type { corecolumn } from './corecolumn';
import { CELL } from './parts';

/**
 * Height of the full stack before scaling. node_cells fits it to 400, whatever CELLS and CELL are.
 */
const HEIGHT = CELLS * CELL;
/**
 * Cell i is centred half a cell above its lower edge, so cell 0 spans 0 to CELL.
 */
const cell = (i: number) => ({
  ...pictureButton('', { in: 'node_cells', at: [0, CELL * (i + 0.5)], size: [CELL, CELL] }),
  inner: { plus: picture('ui/common/common_047', { size: [40, 40] }) },
});

export default prefab<corecolumn>(
  'prefab/dantian/corecolumn',
  {
    well: well({ box: [14, 0, 92, 412] }),
    img_element: picture('', { box: [24, 170, 72, 72], opacity: 110 }),
    node_cells: node({ box: [60, 406, 0, 0], scale: 400 / HEIGHT }),
    btn_add: numbered(CELLS, cell),
    node_pieces: node({ in: 'node_cells', at: [0, 0] }),
    point_cell: redPoint({ in: 'node_cells', at: [0.4 * CELL, 0] }),
    btn_less: step({ box: [0, 418, 60, 60], text: '−' }),
    btn_more: step({ box: [60, 418, 60, 60], text: '+' }),
    point_more: redPoint({ in: 'btn_more', at: [20, 22] }),
  },
  { size: [120, 480] },
);

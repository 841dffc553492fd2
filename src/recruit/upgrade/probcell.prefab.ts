/*
 * Lays out one row of the list of chances.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { paper, picture, text } from '../../widgets/kit';
import type { probcell } from './probcell';

/**
 * All parts hang in node_row, so slideIn can move the row while the cell keeps its place in the
 * list. Hiding node_next takes text_next with it.
 */
export default prefab<probcell>(
  'prefab/petbox/probcell',
  {
    node_row: node(),
    ground: paper({ in: 'node_row', box: [0, 0, 588, 76] }),
    img_quality: picture('', { in: 'node_row', box: [18, 14, 48, 48] }),
    text_quality: text('paper', { in: 'node_row', box: [78, 18, 156, 40], align: 'left' }),
    text_chance: text('paper', { in: 'node_row', box: [234, 18, 110, 40] }),
    node_next: node({ in: 'node_row', box: [380, 18, 0, 40] }),
    text_next: text('paper', { in: 'node_next', at: [106, 0], size: [170, 40], color: '#2f7a4c' }),
  },
  { size: [588, 76] },
);

/*
 * Lays out a cell for the grid of shards: icon, name, and a bar with the count written over it,
 * both at the same spot. The text for a possible merge lies in `node_ready`, so it comes and goes
 * with that plate.
 */
import { prefab } from '../../engine/layout';
import { bar, inkPlate, text } from '../../widgets/kit';
import { icon } from '../../widgets/pieces';
import type { petchipcell } from './petchipcell';

export default prefab<petchipcell>(
  'prefab/genius/petchipcell',
  {
    icon: icon({ at: [0, 34], size: [104, 104] }),
    node_ready: inkPlate({ at: [0, -2], size: [132, 30] }),
    text_ready: text('gain', { in: 'node_ready', at: [0, 0], size: [116, 28], text: 'canMerge' }),
    label_name: text('tiny', { at: [0, -40], size: [150, 42], font: 20 }),
    bar: bar('gold', { at: [0, -74], size: [124, 22] }),
    label_num: text('tiny', { at: [0, -74], size: [120, 26] }),
  },
  { size: [150, 176] },
);

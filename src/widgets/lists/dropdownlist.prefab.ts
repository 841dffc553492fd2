/*
 * Lays out a closed drop-down field, and under it the hidden part that toggle() opens. Panel and
 * scroll view hang from their top edges, so addItem only sets heights and both grow downwards. The
 * panel starts at 68: one row of 52 plus a margin of 8 at both ends.
 */
import { prefab } from '../../engine/layout';
import { node, scroll } from '../../engine/specs';
import { field, panel, picture, text, touchArea } from '../kit';
import type { dropdownlist } from './dropdownlist';

export default prefab<dropdownlist>(
  'prefab/common/dropdownlist',
  {
    ground_title: field({ box: [0, 0, 220, 52] }),
    img_title: touchArea({ box: [0, 0, 220, 52] }),
    label_title: text('body', { box: [12, 6, 164, 40], font: 22 }),
    arrow: picture('ui/common/common_1012', { box: [184, 14, 24, 24] }),
    node_list: node({ box: [110, 54, 0, 0], active: false }),
    node_mask: touchArea({ in: 'node_list', at: [0, 0], size: [1500, 2600] }),
    ground: panel({ in: 'node_list', at: [0, 0], anchor: [0.5, 1], size: [220, 68] }),
    lv_cell: scroll({ in: 'node_list', at: [0, -8], anchor: [0.5, 1], size: [204, 52] }),
    node_cell: { place: { size: [204, 52], active: false }, components: { Button: {} }, inner: { label_cell: text('body', { size: [190, 42], font: 22 }) } },
  },
  { size: [220, 52] },
);

/*
 * Lays out a button and the list it unfolds, hidden at first. Touch area, panel and ticks all sit
 * in node_list, so switching that one node shows or hides them together.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, numbered, panel, tick, touchArea } from '../../widgets/kit';
import type { tickfilter } from './tickfilter';

/**
 * The ticks' step of 56 must match ENTRY_HEIGHT in the component, which sizes the panel: 4 kinds
 * give 56 * 4 + 2 * 10 = 244.
 */
export default prefab<tickfilter>(
  'prefab/artifact/tickfilter',
  {
    btn_open: button('secondary', { box: [0, 0, 140, 56], text: 'openFilter' }),
    node_list: node({ active: false }),
    // all of the screen, wherever the filter stands
    btn_beside: touchArea({ in: 'node_list', size: [1440, 3200] }),
    img_ground: panel({ in: 'node_list', at: [-60, -32], size: [260, 244], anchor: [0.5, 1] }),
    entry: numbered(4, i => tick({ in: 'node_list', at: [-56, -70 - 56 * i], size: [220, 56] })),
  },
  { size: [140, 56] },
);

/*
 * Lays out the price foot in two states that share one place. Costs and button hang in node_cost,
 * so pricebar swaps both for text_max with one switch; the costs end at 340, just before the
 * button at 344.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { pricebar } from './pricebar';

export default prefab<pricebar>(
  'prefab/common/pricebar',
  {
    node_cost: node({ box: [0, 0, 652, 176] }),
    costs: list('prefab/common/c_costitem', { in: 'node_cost', box: [-16, 0, 356, 176], horizontal: true, isCentred: true, gap: 24 }),
    btn_ok: button('primary', { in: 'node_cost', box: [344, 40, 292, 96], text: '' }),
    text_max: text('name', { box: [26, 60, 600, 56], font: 30, active: false }),
  },
  { size: [652, 176] },
);

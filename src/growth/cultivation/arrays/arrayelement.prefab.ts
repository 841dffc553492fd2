/*
 * Lays out one element from top to bottom: its icon, the bar with the count written over it, and
 * the gain on a strip of ink slightly wider than the element.
 */
import { prefab } from '../../../engine/layout';
import { bar, inkPlate, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { arrayelement } from './arrayelement';

export default prefab<arrayelement>(
  'prefab/zhenfa/arrayelement',
  {
    icon: icon({ box: [60, 0, 90, 90] }),
    bar: bar('gold', { box: [40, 94, 130, 26] }),
    text_count: text('tiny', { box: [44, 94, 122, 26] }),
    ink: inkPlate({ box: [-10, 118, 230, 34] }),
    text_attr: text('gain', { box: [0, 120, 210, 28], font: 21 }),
  },
  { size: [210, 148] },
);

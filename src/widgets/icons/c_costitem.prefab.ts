/*
 * Lays out an icon, a name and a line of counts. text_have ends just left of the middle and
 * text_need starts just right of it, so they stay together however long the numbers are.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { text } from '../kit';
import { icon } from '../pieces';
import type { c_costitem } from './c_costitem';

export default prefab<c_costitem>(
  'prefab/common/c_costitem',
  {
    icon_ts: icon({ box: [13, 4, 104, 104] }),
    text_name: text('body', { box: [0, 108, 130, 42], font: 20, lineHeight: 20, wrap: 'fit' }),
    counts: node({ box: [0, 148, 130, 28] }),
    text_have: text('paper', { in: 'counts', at: [-2, 0], anchor: [1, 0.5], font: 22 }),
    text_need: text('body', { in: 'counts', at: [2, 0], anchor: [0, 0.5], font: 22 }),
  },
  { size: [130, 176] },
);

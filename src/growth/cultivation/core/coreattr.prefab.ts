/*
 * Lays out one attribute row, 314 by 42: icon at the left, name beside it, value right-aligned at
 * the far end in the gain colour.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { picture, text } from '../../../widgets/kit';
import type { coreattr } from './coreattr';

export default prefab<coreattr>(
  'prefab/dantian/coreattr',
  {
    img_icon: picture('', { box: [4, 8, 26, 26] }),
    text_name: text('body', { box: [34, 0, 184, 42], align: 'left', font: 21 }),
    text_value: text('body', { box: [216, 4, 86, 34], align: 'right', font: 21, color: C.gain }),
  },
  { size: [314, 42] },
);

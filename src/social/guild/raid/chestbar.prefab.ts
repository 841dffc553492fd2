/*
 * Lays out a strip of 600 by 72: the damage bar with its figures on top, then the chest's picture
 * and the count beside it. Picture and figures are filled in by chestbar.
 */
import { prefab } from '../../../engine/layout';
import { bar, picture, text } from '../../../widgets/kit';
import type { chestbar } from './chestbar';

export default prefab<chestbar>(
  'prefab/guild/chestbar',
  {
    bar_hurt: bar('gold', { box: [0, 20, 476, 32] }),
    text_hurt: text('num', { box: [10, 20, 456, 32], font: 22 }),
    img_box: picture('', { box: [478, 2, 68, 68] }),
    text_count: text('num', { box: [546, 20, 54, 34], align: 'left', font: 26 }),
  },
  { size: [600, 72] },
);

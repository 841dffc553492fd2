/*
 * Lays out a block of 600 by 86: the name above, and below it the bar with its figures on top.
 */
import { prefab } from '../../../engine/layout';
import { bar, text } from '../../../widgets/kit';
import type { bosslife } from './bosslife';

export default prefab<bosslife>(
  'prefab/worldboss/bosslife',
  {
    text_name: text('proper', { box: [0, 0, 600, 50], font: 38 }),
    bar_hp: bar('foe', { box: [0, 54, 600, 32], value: 1 }),
    text_hp: text('num', { box: [20, 54, 560, 32], font: 22 }),
  },
  { size: [600, 86] },
);

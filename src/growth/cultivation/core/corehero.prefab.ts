/*
 * Lays out a hero's tile, 112 by 164: the icon on top, name and points beneath, the red point at
 * the icon's upper right corner.
 */
import { prefab } from '../../../engine/layout';
import { text } from '../../../widgets/kit';
import { icon, redPoint } from '../../../widgets/pieces';
import type { corehero } from './corehero';

export default prefab<corehero>(
  'prefab/dantian/corehero',
  {
    icon: icon({ box: [13, 8, 86, 86] }),
    text_name: text('tiny', { box: [0, 94, 112, 42], lineHeight: 20, wrap: 'fit' }),
    text_points: text('soft', { box: [0, 134, 112, 26], font: 20 }),
    point: redPoint({ box: [96, 12, 0, 0] }),
  },
  { size: [112, 164] },
);

/*
 * Lays out a cell of 134 by 150: the icon on top, the item's name in a box beneath it.
 */
import { prefab } from '../engine/layout';
import { text } from '../widgets/kit';
import { icon } from '../widgets/pieces';
import type { bagcell } from './bagcell';

export default prefab<bagcell>(
  'prefab/bag/bagcell',
  { icon: icon({ box: [17, 6, 100, 100] }), text_name: text('body', { box: [4, 106, 126, 42], font: 20, lineHeight: 21, wrap: 'fit' }) },
  { size: [134, 150] },
);

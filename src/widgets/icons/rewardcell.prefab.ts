/*
 * Lays out a reward cell of 128 by 140: the icon above, the name below it, 3 wider than the cell
 * at each side.
 */
import { prefab } from '../../engine/layout';
import { text } from '../kit';
import { icon } from '../pieces';
import type { rewardcell } from './rewardcell';

export default prefab<rewardcell>(
  'prefab/common/rewardcell',
  { icon: icon({ box: [16, 2, 96, 96] }), text_name: text('body', { box: [-3, 98, 134, 42], font: 20, lineHeight: 21, wrap: 'fit' }) },
  { size: [128, 140] },
);

/*
 * Lays out a reward as a row of 380 by 92: the icon, a gap of 16, then the name up to the end.
 */
import { prefab } from '../../engine/layout';
import { text } from '../kit';
import { icon } from '../pieces';
import type { rewarditem } from './rewarditem';

export default prefab<rewarditem>(
  'prefab/common/rewarditem',
  { c_icon: icon({ box: [0, 0, 92, 92] }), text_name: text('body', { box: [108, 22, 272, 48], align: 'left', wrap: 'fit' }) },
  { size: [380, 92] },
);

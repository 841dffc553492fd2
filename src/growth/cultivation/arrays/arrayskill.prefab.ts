/*
 * Lays out a skill's picture with a small sign at its upper left and stars along its lower edge;
 * the whole of it is one button.
 */
import { prefab } from '../../../engine/layout';
import { picture } from '../../../widgets/kit';
import { starRow } from '../../pieces/parts';
import type { arrayskill } from './arrayskill';

export default prefab<arrayskill>(
  'prefab/zhenfa/arrayskill',
  {
    img_icon: picture('', { size: [112, 112] }),
    img_sign: picture('', { at: [-40, 40], size: [40, 40] }),
    stars: starRow({ at: [0, -46] }, 24),
  },
  { size: [112, 112], components: { Button: { grays: false } } },
);

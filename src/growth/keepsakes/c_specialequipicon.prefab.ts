import { prefab } from '../../engine/layout';
import { picture, text } from '../../widgets/kit';
import { starRow } from '../pieces/parts';
import type { c_specialequipicon } from './c_specialequipicon';

export default prefab<c_specialequipicon>(
  'prefab/common/c_specialequipicon',
  {
    img_ground: picture('', { box: [24, 4, 132, 132] }),
    img_icon: picture('', { box: [24, 4, 132, 132] }),
    img_iconFrame: picture('', { box: [18, -2, 144, 144] }),
    text_level: text('tiny', { box: [36, 12, 100, 26], align: 'left' }),
    stars: starRow({ box: [90, 132, 0, 0] }, 25),
    text_name: text('name', { box: [0, 148, 180, 52], font: 21, lineHeight: 24, wrap: 'fit' }),
  },
  { size: [180, 200] },
);

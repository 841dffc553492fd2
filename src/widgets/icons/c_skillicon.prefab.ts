/*
 * Lays out a skill's icon of 112 by 112. The strip with the skill's type is 136 wide and centred
 * at y 50, so it sticks out 12 at each side and 13 above.
 */
import { prefab } from '../../engine/layout';
import { picture, text } from '../kit';
import type { c_skillicon } from './c_skillicon';

export default prefab<c_skillicon>(
  'prefab/common/c_skillicon',
  {
    img_frame: picture('ui/common3/common3_1601', { size: [112, 112] }),
    img_icon: picture('', { size: [100, 100] }),
    img_type: picture('ui/common3/common3_036', { at: [0, 50], size: [136, 38] }),
    label_type: text('tiny', { at: [0, 50], size: [132, 26] }),
  },
  { size: [112, 112], components: { Button: { grays: false }, c_skillicon: {} } },
);

/*
 * Stacks an 88 by 88 face between a ground and a frame of 112 by 112, and makes the tile a button
 * that c_faceicon listens to.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture } from '../kit';
import type { c_faceicon } from './c_faceicon';

const whole = { size: [112, 112] } as const;

export default prefab<c_faceicon>(
  'prefab/common/c_faceicon',
  {
    img_bg: picture('ui2/common3/common3_1601', whole),
    node_icon: node(),
    img_icon: picture('', { in: 'node_icon', size: [88, 88] }),
    img_frame: picture('', whole),
  },
  { ...whole, components: { Button: { grays: false }, c_faceicon: {} } },
);

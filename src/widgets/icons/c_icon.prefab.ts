/*
 * Lays out the four fixed nodes of a tile and gives the component a second layout, from which it
 * builds optional pieces when first needed.
 */
import { layoutAt, prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { picture } from '../kit';
import type { c_icon } from './c_icon';

export default prefab<c_icon>(
  'prefab/common/c_icon',
  {
    img_bg: picture('ui/common3/common3_1001', { size: [112, 112] }),
    node_eft_2: node(),
    img_icon: picture('', { size: [112, 112] }),
    node_eft: node(),
  },
  { size: [112, 112], components: { Button: { grays: false }, c_icon: { pieces: layoutAt('prefab/common/c_icon_pieces') } } },
);

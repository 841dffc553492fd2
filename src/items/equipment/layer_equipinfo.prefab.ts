/*
 * Gives the whole page to a single list, whose rows use the equipinfosection layout.
 */
import { prefab } from '../../engine/layout';
import { list } from '../../widgets/pieces';
import type { layer_equipinfo } from './layer_equipinfo';

export default prefab<layer_equipinfo>(
  'prefab/equip/layer_equipinfo',
  {
    lv_info: list('prefab/equip/equipinfosection', { box: [34, 812, 652, 438], gap: 8 }),
  },
  { seam: 550 },
);

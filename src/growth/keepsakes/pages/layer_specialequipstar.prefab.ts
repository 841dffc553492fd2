/*
 * Lays out the star page: the keepsake now and one star on, attribute rows on a well, a skill note
 * and the price.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { well } from '../../../widgets/kit';
import { changeRows, priceBar } from '../../pieces/steps';
import { NEXT, NOW } from '../parts';
import type { keepsakenote } from './keepsakenote';
import type { layer_specialequipstar } from './layer_specialequipstar';

/**
 * The seam at 930 cuts through the well (866 to 978) and its rows (867 to 977), while the note
 * starts below it, at 982.
 */
export default prefab<layer_specialequipstar>(
  'prefab/specialequip/layer_specialequipstar',
  {
    specialequip_icon_1: NOW,
    specialequip_icon_2: NEXT,
    well: well({ box: [34, 866, 652, 112], hold: 'both' }),
    changes: changeRows({ box: [80, 867, 560, 110], count: 4, scale: 0.9, hold: 'both' }),
    node_skill: use<keepsakenote>('prefab/specialequip/keepsakenote', { box: [34, 982, 652, 88], hold: 'foot' }),
    price: priceBar(),
  },
  { seam: 930 },
);

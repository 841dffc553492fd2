/*
 * Lays out the upgrade page: the weapon on one stand, the level line, the bonuses and the price
 * bar. There is no comparison of two stands; the level line and the change rows show the step.
 */
import { prefab } from '../../../engine/layout';
import { well } from '../../../widgets/kit';
import { changeRows, priceBar } from '../../pieces/steps';
import { heading, levelLine, seam, stand } from '../parts';
import type { layer_shenbing_upgrade } from './layer_shenbing_upgrade';

export default prefab<layer_shenbing_upgrade>(
  'prefab/shenbing/layer_shenbing_upgrade',
  {
    stand: stand(),
    ...levelLine(),
    well: well({ box: [34, 746, 652, 276] }),
    head: heading('weaponEnhanceBonuses', 58, 760),
    changes: changeRows({ box: [80, 804, 560, 198], count: 3 }),
    head_cost: heading('weaponEnhanceCost', 58, 1036),
    price: priceBar(),
  },
  { seam },
);

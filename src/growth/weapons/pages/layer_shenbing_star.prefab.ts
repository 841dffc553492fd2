/*
 * Lays out the star page: the comparison, the bonuses, the skill and the price bar. The two narrow
 * skill sheets with their arrow and the one wide sheet take up the same place, so the page must
 * show either the pair or the wide one.
 */
import { prefab } from '../../../engine/layout';
import { picture, well } from '../../../widgets/kit';
import { changeRows, priceBar } from '../../pieces/steps';
import { comparison, heading, seam, skillSheet } from '../parts';
import type { layer_shenbing_star } from './layer_shenbing_star';

export default prefab<layer_shenbing_star>(
  'prefab/shenbing/layer_shenbing_star',
  {
    ...comparison(),
    well: well({ box: [34, 690, 652, 192] }),
    head: heading('weaponStarBonuses', 58, 700),
    changes: changeRows({ box: [80, 736, 560, 135], count: 3 }),
    node_skill: skillSheet(34, 896, 308, 164),
    node_nextskill: skillSheet(378, 896, 308, 164),
    arrow_skill: picture('ui/common/common_1012', { box: [345, 963, 30, 30], angle: 90 }),
    node_lastskill: skillSheet(34, 906, 652),
    price: priceBar(),
  },
  { seam },
);

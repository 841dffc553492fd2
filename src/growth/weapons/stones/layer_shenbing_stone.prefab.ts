/*
 * Lays out the weapon's stone page. Four rows of 112 with three gaps of 4 take 460 of the list's
 * 464.
 */
import { prefab } from '../../../engine/layout';
import { button } from '../../../widgets/kit';
import { list } from '../../../widgets/pieces';
import { seam, stand } from '../parts';
import type { layer_shenbing_stone } from './layer_shenbing_stone';

export default prefab<layer_shenbing_stone>(
  'prefab/shenbing/layer_shenbing_stone',
  {
    stand: stand(),
    slots: list('prefab/shenbing/cell_stoneinfo', { box: [38, 690, 644, 464], gap: 4 }),
    btn_compose: button('secondary', { box: [214, 1166, 292, 80], text: 'goMergeStones' }),
  },
  { seam },
);

/*
 * Lays out the stone chooser. The list lies 8 inside the well on each side, and its width of 604
 * is that of a cell_stone_select row.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, well } from '../../../widgets/kit';
import { list, nothing } from '../../../widgets/pieces';
import type { tip_stone_select } from './tip_stone_select';

export default prefab<tip_stone_select>('prefab/shenbing/tip_stone_select', {
  ...popup({ box: [30, 260, 660, 770], title: 'chooseStone' }),
  well: well({ box: [50, 320, 620, 580] }),
  rows: list('prefab/shenbing/cell_stone_select', { box: [58, 328, 604, 564], gap: 6 }),
  node_none: nothing('noStonesThatFit', { box: [110, 490, 500, 240] }),
  btn_getway: button('secondary', { box: [230, 922, 260, 80], text: 'whereToGet' }),
});

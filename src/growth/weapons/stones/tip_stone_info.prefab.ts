/*
 * Lays out the tip for a stone already set: icon, name, two attribute lines and the buttons to
 * remove or swap. The red point sits at the upper right corner of the swap button, whose right
 * edge is at 346 + 278 = 624.
 */
import { prefab } from '../../../engine/layout';
import { button, popup, text } from '../../../widgets/kit';
import { icon, redPoint } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import type { tip_stone_info } from './tip_stone_info';

export default prefab<tip_stone_info>('prefab/shenbing/tip_stone_info', {
  ...popup({ box: [60, 440, 600, 360], title: 'weaponStones' }),
  icon: icon({ box: [94, 512, 120, 120] }),
  text_name: text('proper', { box: [236, 504, 390, 48], align: 'left' }),
  attrs: attrLines({ box: [236, 560, 380, 76], count: 2, onLacquer: true }),
  btn_takeoff: button('secondary', { box: [96, 684, 230, 80], text: 'removeStone' }),
  btn_replace: button('primary', { box: [346, 684, 278, 80], text: 'swapWeaponOrStone' }),
  point: redPoint({ box: [616, 690, 0, 0] }),
});

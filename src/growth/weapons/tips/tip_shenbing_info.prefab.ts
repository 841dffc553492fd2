/*
 * Lays out the weapon popup from top to bottom: icon, name, type picture and level, then a well
 * with three attribute lines, the skill sheet, a centred row of stones and three buttons side by
 * side. The script fills these parts by their keys and shows or hides each button by itself.
 */
import { prefab } from '../../../engine/layout';
import { button, picture, popup, text, well } from '../../../widgets/kit';
import { icon, icons, redPoint } from '../../../widgets/pieces';
import { attrLines } from '../../pieces/parts';
import { skillSheet } from '../parts';
import type { tip_shenbing_info } from './tip_shenbing_info';

/**
 * The foot begins below the stones, which end at 852, and the popup ends at 280 + 710 = 990. The
 * red point lies near the upper right corner of btn_train, whose right edge is at 434 + 220 = 654.
 */
export default prefab<tip_shenbing_info>('prefab/shenbing/tip_shenbing_info', {
  ...popup({ box: [40, 280, 640, 710], title: 'fabledWeapons' }),
  icon: icon({ box: [74, 342, 120, 120] }),
  text_name: text('proper', { box: [214, 346, 370, 48], align: 'left' }),
  img_type: picture('', { box: [590, 344, 56, 56] }),
  text_lv: text('body', { box: [214, 406, 370, 36], align: 'left' }),
  well: well({ box: [66, 482, 588, 140] }),
  attrs: attrLines({ box: [92, 492, 536, 120], count: 3, onLacquer: true }),
  node_skill: skillSheet(66, 636, 588, 112),
  stones: icons({ box: [66, 768, 588, 84], gap: 20, isCentred: true }),
  btn_reset: button('secondary', { box: [66, 880, 170, 80], text: 'goResetWeapon' }),
  btn_change: button('secondary', { box: [250, 880, 170, 80], text: 'swapWeaponOrStone' }),
  btn_train: button('primary', { box: [434, 880, 220, 80], text: 'improveWeapon' }),
  point: redPoint({ box: [646, 886, 0, 0] }),
});

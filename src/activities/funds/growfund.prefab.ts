/*
 * Lays out the growth fund as a list with a foot, where the buy button and the bought plate share
 * one place; the class shows one of them.
 */
import { prefab } from '../../engine/layout';
import { button, plate, text } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { growfund } from './growfund';

export default prefab<growfund>('prefab/activity/growfund', {
  lv_cell: list('prefab/activity/claimrow', { box: [42, 450, 636, 690], gap: 4 }),
  btn_charge: button('primary', { box: [140, 1152, 440, 76] }),
  img_bought: plate({ box: [250, 1162, 220, 56] }),
  text_bought: text('name', { in: 'img_bought', box: [260, 1168, 200, 44], text: 'bought' }),
});

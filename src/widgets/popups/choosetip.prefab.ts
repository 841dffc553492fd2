/*
 * Lays out the choosetip pop-up: a hint, a centred list four cells wide and one button. The list's
 * height of 270 is also the greatest it gets, because choosetip passes fitToList no other limit.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text } from '../kit';
import { list } from '../pieces';
import type { choosetip } from './choosetip';

export default prefab<choosetip>('prefab/tips/choosetip', {
  ...popup({ box: [40, 360, 640, 500], title: 'chooseReward' }),
  hint: text('soft', { box: [70, 412, 580, 34], text: 'chooseOneReward' }),
  lv_item: list('prefab/common/c_rewarditem', { box: [60, 460, 600, 270], isCentred: true, columns: 4, gap: 4 }),
  btn_ok: button('primary', { box: [240, 750, 240, 80], text: 'okChoice' }),
});

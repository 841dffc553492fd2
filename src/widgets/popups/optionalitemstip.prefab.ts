/*
 * Lays out the pop-up for choosing one reward: the large icon of the choice on top, the hint under
 * it, then the grid in four columns. The list ends at 890, above the button at 912.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text } from '../kit';
import { icon, list } from '../pieces';
import type { optionalitemstip } from './optionalitemstip';

export default prefab<optionalitemstip>('prefab/activity/optionalitemstip', {
  ...popup({ box: [40, 240, 640, 780], title: 'chooseReward' }),
  icon: icon({ box: [304, 296, 112, 112] }),
  hint: text('soft', { box: [70, 416, 580, 34], text: 'chooseOneOfTheseRewards' }),
  lv_item: list('prefab/common/c_rewarditem', { box: [60, 460, 600, 430], isCentred: true, columns: 4, gap: 4 }),
  btn_ok: button('primary', { box: [240, 912, 240, 80], text: 'okChoice' }),
});

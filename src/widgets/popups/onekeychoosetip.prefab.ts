/*
 * Lays out the pop-up for opening several choice boxes: the rewards, then a counter for the boxes
 * and the button. The list gets no higher than its 400 here, since the class gives fitToList no
 * other limit.
 */
import { prefab } from '../../engine/layout';
import { button, popup, text } from '../kit';
import { counter, list } from '../pieces';
import type { onekeychoosetip } from './onekeychoosetip';

export default prefab<onekeychoosetip>('prefab/bag/onekeychoosetip', {
  ...popup({ box: [40, 260, 640, 740], title: 'chooseReward' }),
  hint: text('soft', { box: [70, 312, 580, 34], text: 'chooseOneReward' }),
  lv_item: list('prefab/common/c_rewarditem', { box: [60, 358, 600, 400], isCentred: true, columns: 4, gap: 4 }),
  hint_count: text('soft', { box: [70, 770, 580, 32], text: 'useManyItems' }),
  count: counter({ box: [140, 806, 440, 68] }),
  btn_ok: button('primary', { box: [240, 892, 240, 80], text: 'okChoice' }),
});

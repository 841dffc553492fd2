/*
 * Lays out the reward preview: a line of advice on paper, and below it a sunken field with the
 * rewards. The list lies 10 inside the field at the sides and 8 at top and bottom.
 */
import { prefab } from '../../engine/layout';
import { button, paper, popup, text, well } from '../kit';
import { rewards } from '../pieces';
import type { rewardpreviewtip } from './rewardpreviewtip';

export default prefab<rewardpreviewtip>('prefab/tips/rewardpreviewtip', {
  ...popup({ box: [60, 370, 600, 546], title: 'rewardPreviewTitle' }),
  ground: paper({ box: [84, 424, 552, 66] }),
  text_tips: text('paper', { box: [100, 430, 520, 54], font: 24, wrap: 'fit' }),
  field: well({ box: [84, 502, 552, 302] }),
  lv_item: rewards({ box: [94, 510, 532, 286], isCentred: true, columns: 4 }),
  btn_confirm: button('primary', { box: [240, 818, 240, 76], text: 'onlyOk' }),
});

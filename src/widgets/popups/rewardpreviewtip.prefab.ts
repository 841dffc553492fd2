import { prefab } from '../../engine/layout';
import { button, paper, popup, text, well } from '../kit';
import { rewards } from '../pieces';
import type { rewardpreviewtip } from './rewardpreviewtip';

export default prefab<rewardpreviewtip>('prefab/tips/rewardpreviewtip', {
  ...popup({ box: [60, 380, 600, 520], title: 120047 }),
  ground: paper({ box: [84, 434, 552, 66] }),
  text_tips: text('paper', { box: [100, 440, 520, 54], font: 24, wrap: 'fit' }),
  field: well({ box: [84, 512, 552, 276] }),
  lv_item: rewards({ box: [94, 520, 532, 260], columns: 4 }),
  btn_confirm: button('primary', { box: [240, 802, 240, 76], text: 500165 }),
});

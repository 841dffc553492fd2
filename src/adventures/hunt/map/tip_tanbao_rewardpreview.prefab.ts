/*
 * Lays out the preview of a daily box: the condition on top, the rewards in centred rows of four,
 * and the box's state at the bottom. The close button comes with the popup parts.
 */
import { prefab } from '../../../engine/layout';
import { paper, popup, text } from '../../../widgets/kit';
import { rewards } from '../../../widgets/pieces';
import type { tip_tanbao_rewardpreview } from './tip_tanbao_rewardpreview';

export default prefab<tip_tanbao_rewardpreview>('prefab/tanbao/tip_tanbao_rewardpreview', {
  ...popup({ box: [60, 440, 600, 380], title: 'dailyTaskRewards' }),
  ground: paper({ box: [84, 494, 552, 66] }),
  text_condition: text('paper', { box: [100, 500, 520, 54], font: 24, wrap: 'fit' }),
  sheet: paper({ box: [84, 572, 552, 168] }),
  lv_item: rewards({ box: [94, 584, 532, 146], isCentred: true, columns: 4 }),
  text_state: text('name', { box: [100, 754, 520, 40] }),
});

/*
 * Lays out the pop-up of a task chest: the points needed, the rewards in a well, and a foot with
 * either the claim button or the stamp. dailyreward cuts the foot off for a chest not yet reached,
 * so its FOOT has to suit the boxes here.
 */
import { prefab } from '../../engine/layout';
import { node } from '../../engine/specs';
import { button, popup, stamp, text, well } from '../../widgets/kit';
import { list } from '../../widgets/pieces';
import type { dailyreward } from './dailyreward';

export default prefab<dailyreward>('prefab/task/dailyreward', {
  ...popup({ box: [60, 420, 600, 420], title: 'dailyTaskRewards' }),
  text_need: text('body', { box: [90, 480, 540, 40] }),
  field: well({ box: [78, 528, 564, 174] }),
  lv_reward: list('prefab/common/rewardcell', { box: [90, 544, 540, 146], horizontal: true, isCentred: true }),
  btn_take: button('primary', { box: [220, 726, 280, 84], text: 'claim' }),
  node_taken: node({ box: [280, 728, 160, 76], inner: { seal: stamp({ size: [140, 70], text: 'claimed' }) } }),
});

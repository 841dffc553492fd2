/*
 * Lays out the reward preview: a description above a centred grid of four columns, where four
 * cells of 128 take 512 of the 532 available.
 */
import { prefab } from '../../engine/layout';
import { popup, text } from '../kit';
import { rewards } from '../pieces';
import type { boxrewardtip } from './boxrewardtip';

export default prefab<boxrewardtip>('prefab/sevenday/boxrewardtip', {
  ...popup({ box: [70, 460, 580, 290], title: 'rewardPreview' }),
  text_desc: text('body', { box: [100, 512, 520, 56], wrap: 'fit' }),
  lv_item: rewards({ box: [94, 576, 532, 146], isCentred: true, columns: 4 }),
});

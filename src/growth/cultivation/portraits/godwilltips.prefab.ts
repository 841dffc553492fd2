/*
 * Lays out the exchange popup: the figure on the left, its name, icon and shards on the right, the
 * cost and the button below. node_spine is a point in the middle of the shadow (130 + 90, 700 +
 * 20), so the two should be moved together.
 */
import { prefab } from '../../../engine/layout';
import { node } from '../../../engine/specs';
import { button, mark, paper, picture, popup, text } from '../../../widgets/kit';
import { icon } from '../../../widgets/pieces';
import type { godwilltips } from './godwilltips';

export default prefab<godwilltips>('prefab/godwill/godwilltips', {
  ...popup({ box: [50, 320, 620, 620], title: 'portraitHallScreen' }),
  ground: paper({ box: [76, 380, 568, 380], hill: true }),
  shadow: mark('shadow', { box: [130, 700, 180, 40] }),
  node_spine: node({ box: [220, 720, 0, 0] }),
  img_quality: picture('', { box: [472, 410, 52, 52] }),
  text_name: text('paper', { box: [370, 470, 256, 48], font: 32 }),
  icon: icon({ box: [438, 540, 120, 120] }),
  text_shards: text('paper', { box: [370, 680, 256, 36], font: 23 }),
  img_cost: picture('', { box: [104, 816, 64, 64] }),
  text_cost: text('num', { box: [176, 826, 160, 44], align: 'left', font: 28 }),
  btn_exchange: button('primary', { box: [350, 802, 284, 92], text: 'exchange' }),
});
